/*
 * Draws an airline's logo and name as one row, falling back to the code `alic` when no name is
 * found. A selected row takes one line, an unselected one up to two.
 */
import { getAirlineName } from '@/api/reference/labels'
import type { AirlineRef } from '@/contract/airlines'
import { Text } from '@/platform/text'
import { AirlineLogo } from '@/ui/alwaysLight/components/AirlineLogo'
import { fixedPalette } from '@/ui/alwaysLight/palette'
import { commonStyles } from '@/ui/alwaysLight/styles'
import { Flex } from '@/ui/layout/Flex'

interface AirlineLabelProps {
  airline: AirlineRef
  /** The row is the picker's choice. */
  isSelected?: boolean
  darkStyle?: boolean
}

/** An airline in the picker of the always light pages. */
export function AirlineLabel({ airline, isSelected = false, darkStyle = false }: AirlineLabelProps) {
  // Takes effect only on a selected row; an unselected one keeps the gray of the common style,
  // whatever `darkStyle` says.
  const chosen = darkStyle ? fixedPalette.white : fixedPalette.black
  return (
    <Flex row align="center" gap="$2">
      <AirlineLogo airline={airline.alic} />
      <Text
        numberOfLines={isSelected ? 1 : 2}
        style={[commonStyles.mediumGrayText, { flexShrink: 1 }, isSelected && { color: chosen }]}
      >
        {getAirlineName(airline) ?? airline.alic}
      </Text>
    </Flex>
  )
}
