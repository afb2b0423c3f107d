/*
 * Centres a large pale icon over a title and a description, all three of them required.
 */
import { useUnistyles } from 'react-native-unistyles'
import type { IconComponent } from '@/ui/icons/glyph'
import { Flex } from '@/ui/layout/Flex'
import { B1, H3 } from '@/ui/text/Type'

interface EmptyPlaceholderProps {
  /**
   * Taken in under the name Glyph, as JSX reads a lower-case tag as a built-in element and not as
   * a variable.
   */
  icon: IconComponent
  title: string
  description: string
}

const ICON_SIZE = 87.5

/** Fills a screen that has nothing to show yet. */
export function EmptyPlaceholder({ icon: Glyph, title, description }: EmptyPlaceholderProps) {
  const { colors } = useUnistyles().theme
  return (
    <Flex gap="$6" pt="$4" pb="$3" ph="$2">
      <Flex center>
        <Glyph width={ICON_SIZE} height={ICON_SIZE} color={colors.stroke.weak} />
      </Flex>
      <Flex gap="$2">
        <H3 align="center">{title}</H3>
        <B1 align="center">{description}</B1>
      </Flex>
    </Flex>
  )
}
