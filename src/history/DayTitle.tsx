import { Flex } from '@/ui/layout/Flex'
import { B3 } from '@/ui/text/Type'

/** Stands above the flights of a day. */
export const DayTitle = ({ children }: { children: string }) => (
  <Flex pt="$4">
    <B3 heading={2}>{children}</B3>
  </Flex>
)
