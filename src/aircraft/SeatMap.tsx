/*
 * Draws a small top view of an aircraft, with a fixed outline in vector paths and a row of
 * coloured blocks laid over it. The blocks come from the seat configuration: seats times the
 * weight of their class give each block its share of the row. Colours come from the theme, so the
 * drawing follows it.
 */
import { View } from 'react-native'
import Svg, { Path } from 'react-native-svg'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import type { SeatClass, SeatMap as SeatMapRecord } from '@/api/parsers/flightRecord'
import { type ColorPath, colorToHexCode } from '@/ui/theme/colors'

type Configuration = SeatMapRecord['configuration']

/** How much room a seat takes, and the colour of its part of the cabin. */
const cabins: Record<SeatClass, { weight: number; color: ColorPath }> = {
  first: { weight: 2, color: 'primary.$100' },
  business: { weight: 1.5, color: 'primary.$60' },
  premium: { weight: 1.25, color: 'primary.$40' },
  economy: { weight: 1, color: 'primary.$20' },
}

/**
 * Used both as the style of the wrapper and as the size of the drawing, and equal to the viewBox,
 * so one path unit is one layout unit. The insets of the cabins rely on that.
 */
const fuselage = { width: 150, height: 30 }

/** The cabin of an aircraft from above, each class as long as the room that its seats take. */
export function SeatMap({ configuration }: { configuration: Configuration }) {
  const { colors } = useUnistyles().theme
  return (
    <View style={fuselage}>
      <Svg {...fuselage} viewBox="0 0 150 30">
        <Path
          d="M26 .75H128C139 .75 146 7 149 12V18C146 23 139 29.25 128 29.25H26C11 29.25 .75 22 .75 15S11 .75 26 .75Z"
          fill={colors.background}
          stroke={colors.stroke.strong}
          strokeWidth={1.5}
        />
        <Path d="M13 8.5Q8 15 13 21.5" fill="none" stroke={colors.stroke.strong} strokeWidth={1.5} />
      </Svg>
      <View style={styles.cabins}>
        {configuration.map(({ class: name, seats }) => (
          <View key={name} style={styles.cabin(seats * cabins[name].weight, cabins[name].color)} />
        ))}
      </View>
    </View>
  )
}

const styles = StyleSheet.create(theme => ({
  cabins: {
    position: 'absolute',
    top: 3,
    bottom: 3,
    left: theme.spacing.$6,
    right: theme.spacing.$3,
    flexDirection: 'row',
    gap: 1,
  },
  // With a basis of 0 the widths follow the shares alone. 20 business seats weigh 30 and 100
  // economy seats weigh 100, so business gets 30/130 of the row, about 23%, once the gaps are
  // taken off.
  cabin: (share: number, color: ColorPath) => ({
    flexGrow: share,
    flexBasis: 0,
    borderRadius: 2,
    backgroundColor: colorToHexCode(theme.colors, color),
  }),
}))
