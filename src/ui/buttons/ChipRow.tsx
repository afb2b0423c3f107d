import type { ReactNode } from 'react'
import { ScrollView } from '@/platform/scroll'
import { Flex } from '@/ui/layout/Flex'
import { spacing } from '@/ui/theme/spacing'

/** Chips side by side. They scroll from one edge of the screen or the sheet to the other. */
export const ChipRow = ({ children }: { children: ReactNode }) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    keyboardShouldPersistTaps="handled"
    style={{ marginHorizontal: -spacing.$4 }}
  >
    <Flex row gap="$2" ph="$4">
      {children}
    </Flex>
  </ScrollView>
)
