/*
 * Sets an icon beside a bold title with a hint below it. The default title is looked up on each
 * render that gets none, and B3 is rendered even without a hint.
 */
import { useUnistyles } from 'react-native-unistyles'
import { t } from '@/i18n/i18n'
import { NoSearchResults } from '@/ui/icons/icons'
import { Flex } from '@/ui/layout/Flex'
import { B1, B3 } from '@/ui/text/Type'

/** Says that a search found nothing. */
export function EmptyListPlaceholder({ title = t('noResults'), hint }: { title?: string; hint?: string }) {
  const { colors } = useUnistyles().theme
  return (
    <Flex row align="center" gap="$2">
      <NoSearchResults color={colors.text.strong} />
      <Flex grow={1} shrink={1}>
        <B1 bold>{title}</B1>
        <B3>{hint}</B3>
      </Flex>
    </Flex>
  )
}
