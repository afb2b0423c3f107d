/*
 * Draws one pressable row with a title cut to one line and, below it, a pill for the subtitle,
 * which is left out when the subtitle is missing or empty.
 */
import { Pills } from '@/ui/badges/Pill'
import { Flex } from '@/ui/layout/Flex'
import { PressableBox } from '@/ui/layout/PressableBox'
import { B1 } from '@/ui/text/Type'

interface AlertAircraftItemProps {
  title?: string
  subtitle?: string
  onPress?(): void
}

/** An aircraft, or a type of aircraft, to choose. */
export const AlertAircraftItem = ({ title, subtitle, onPress }: AlertAircraftItemProps) => (
  <PressableBox onPress={onPress}>
    <Flex gap="$1">
      <B1 bold numberOfLines={1}>
        {title}
      </B1>
      {!!subtitle && <Pills>{subtitle}</Pills>}
    </Flex>
  </PressableBox>
)
