/*
 * Lays out the summary of a card: the flight number with an optional figure, a divider, the
 * subtitle beside its tags, and a bold text below. The figure and the text vanish when they are
 * empty, while the line between them is laid out in any case.
 */
import { withColon } from '@/i18n/withColon'
import { Pills } from '@/ui/badges/Pill'
import type { IconComponent } from '@/ui/icons/glyph'
import { FlightNumber } from '@/ui/images/FlightNumber'
import { Divider } from '@/ui/layout/Divider'
import { Flex } from '@/ui/layout/Flex'
import { B2, B3 } from '@/ui/text/Type'

interface ExploreItemToggleProps {
  logoUrl?: string
  title?: string
  /** A figure at the end of the first line, with what it means. */
  note?: string | number
  /**
   * The icon and the label depend on the note: if that is missing or 0, they are not drawn either.
   */
  noteIcon?: IconComponent
  /**
   * Comes without a colon, which is added when it is drawn.
   */
  noteLabel?: string
  subtitle?: string
  /**
   * Gaps are allowed, so callers can pass on values that may be missing.
   */
  tags: (string | undefined)[]
  text?: string
}

/** What always shows of a flight card. */
export const ExploreItemToggle = ({
  logoUrl,
  title,
  note,
  noteIcon: NoteIcon,
  noteLabel,
  subtitle,
  tags,
  text,
}: ExploreItemToggleProps) => (
  <Flex gap="$1">
    <Flex row align="center" justify="space-between" gap="$2">
      <FlightNumber imageUrl={logoUrl} title={title} />
      {!!note && (
        <Flex row align="center" gap="$1">
          {NoteIcon && <NoteIcon width={16} height={16} color="text.weak" />}
          {!!noteLabel && <B3 weak>{withColon(noteLabel)}</B3>}
          <B3 code weak>
            {note}
          </B3>
        </Flex>
      )}
    </Flex>
    <Divider />
    <Flex row align="center" justify="space-between" gap="$2">
      <B2 weak numberOfLines={1} style={{ flexShrink: 1 }}>
        {subtitle}
      </B2>
      <Pills>{tags}</Pills>
    </Flex>
    {!!text && (
      <B2 bold numberOfLines={1}>
        {text}
      </B2>
    )}
  </Flex>
)
