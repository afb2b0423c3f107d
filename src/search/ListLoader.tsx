import { Loader } from '@/ui/images/Loader'
import { Flex } from '@/ui/layout/Flex'

/** Shows until a list has its first rows. */
export const ListLoader = () => (
  <Flex center p="$10">
    <Loader size="large" />
  </Flex>
)
