/*
 * Turns the parts of a label into rows of text and small icons. A part that is undefined leaves
 * out its text, and a row without parts is left out whole. Whether the label has a background
 * decides the shadow of both texts and icons. Units are applied here, so altitude, speed and
 * distance arrive as plain values.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import Svg, { Path } from 'react-native-svg'
import type { Units } from '@/format/unitChoice'
import { formatAltitude, formatDistance, formatSpeed } from '@/format/units'
import { t } from '@/i18n/i18n'
import { inCapitals } from '@/i18n/inCapitals'
import { Text } from '@/platform/text'
import { fixedPalette } from '@/ui/alwaysLight/palette'
import type { LabelInfo } from './labelParts'
import { unclipped } from './unclipped'

/**
 * Paths for a box of 24 by 24, which the viewBox and the turn about (12, 12) in Icon rely on.
 */
const icons = {
  north: 'M12 3l7 7-1.4 1.4L13 6.8V21h-2V6.8l-4.6 4.6L5 10z',
  south: 'M12 21l-7-7 1.4-1.4 4.6 4.6V3h2v14.2l4.6-4.6L19 14z',
  flight: 'M21 16v-2l-8-5V3.5a1.5 1.5 0 0 0-3 0V9l-8 5v2l8-2.5V19l-2 1.5V22l3.5-1 3.5 1v-1.5L13 19v-5.5z',
}

interface IconProps {
  name: keyof typeof icons
  size: number
  /**
   * A quarter turn clockwise, so the plane between origin and destination points right, towards
   * the destination.
   */
  turned?: boolean
  hasShadow: boolean
}

/**
 * The shadow comes first so that the white shape covers it. In its transform the turn is applied
 * before the shift, so the shadow falls to the lower right for turned icons too.
 */
const Icon = ({ name, size, turned, hasShadow }: IconProps) => {
  const turn = turned ? 'rotate(90 12 12)' : ''
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24" style={[unclipped]}>
      {hasShadow && <Path d={icons[name]} fill="black" opacity={0.6} transform={`translate(2 2) ${turn}`} />}
      <Path d={icons[name]} fill="white" transform={turn} />
    </Svg>
  )
}

const Row = ({ gap = 0, children }: { gap?: number; children: ReactNode }) => (
  <View style={[styles.row, { gap }]}>{children}</View>
)

/**
 * Just the three units that the rows format, so a caller need not supply the others.
 */
type Props = LabelInfo & { units: Pick<Units, 'altitude' | 'speed' | 'distance'> }

/** The lines of text in a label, from the flight's number down to its diversion. */
export function LabelRows({ units, ...label }: Props) {
  // The default of 0 stands for a vertical speed that is not shown, so the comparisons below need
  // no check for undefined.
  const { aircraftRegistration, flightNumber, model, verticalSpeed = 0 } = label
  const hasShadow = !label.showBackground
  const shadow = hasShadow ? styles.shadow : styles.softShadow
  // Gives null for empty content, so a row can pass on a missing part without leaving an empty
  // text with its padding and shadow.
  const text = (content: ReactNode) =>
    content ? (
      <Text numberOfLines={1} style={[styles.text, shadow]}>
        {content}
      </Text>
    ) : null
  // "Blocked" goes before any number. When there is no flight number the registration becomes the
  // title, and the model's row then leaves it out so that it isn't shown twice.
  const title = label.isBlocked ? t('blocked') : flightNumber || aircraftRegistration
  // The limit is exclusive: 128 shows no arrow, 129 points north and -129 south.
  // getAvailableLabelInfo uses the same limit, so the two have to change together.
  const isMovingUpOrDown = Math.abs(verticalSpeed) > 128

  return (
    <View style={styles.rows}>
      {(title || verticalSpeed !== 0) && (
        <Row gap={2}>
          {title && (
            <Text numberOfLines={1} style={[styles.title, shadow]}>
              {title}
            </Text>
          )}
          {isMovingUpOrDown && (
            <Icon name={verticalSpeed > 0 ? 'north' : 'south'} size={9} hasShadow={hasShadow} />
          )}
        </Row>
      )}
      {(label.origin || label.destination) && (
        <Row gap={2}>
          {text(label.origin || inCapitals(t('nA')))}
          <View style={styles.plane}>
            <Icon name="flight" size={8} turned hasShadow={hasShadow} />
          </View>
          {text(label.destination || inCapitals(t('nA')))}
        </Row>
      )}
      {(model || (aircraftRegistration && flightNumber)) && (
        <Row gap={8}>
          {text(model)}
          {text(flightNumber ? aircraftRegistration : undefined)}
        </Row>
      )}
      {(label.altitude || label.speed) && (
        <Row gap={8}>
          {label.altitude && text(formatAltitude(label.altitude, units.altitude))}
          {label.speed && text(formatSpeed(label.speed, units.speed))}
        </Row>
      )}
      {text(label.departureTime && `ATD: ${label.departureTime}`)}
      {text(label.estimatedTimeOfArrival && `ETA: ${label.estimatedTimeOfArrival}`)}
      {text(label.distance && `DIST: ${formatDistance(label.distance, units.distance)}`)}
      {text(label.remainingTimeToArrival && `ARR: ${label.remainingTimeToArrival}`)}
      {label.isDiverted && (
        <View style={styles.diverted}>
          <Text style={styles.divertedText}>{t('diverting')}</Text>
        </View>
      )}
    </View>
  )
}

/**
 * Shared by the title, the other texts and the diversion. It is spread first, so each style can
 * override it.
 */
const white = { color: 'white', textAlign: 'center', ...unclipped } as const

const styles = StyleSheet.create({
  rows: { alignItems: 'flex-start', paddingRight: 2 },
  row: { flexDirection: 'row', alignItems: 'center' },
  title: {
    ...white,
    fontFamily: 'FiraCode-SemiBold',
    fontSize: 11,
    lineHeight: 13,
    textTransform: 'uppercase',
  },
  text: { ...white, fontFamily: 'FiraCode-Medium', fontSize: 10, lineHeight: 11 },
  // The box lets a light map and its names shine through.
  softShadow: {
    textShadowColor: 'rgba(0, 0, 0, .75)',
    textShadowOffset: { width: 0, height: 1 },
    textShadowRadius: 2,
  },
  // Without a box behind it the text has to stand out from any ground.
  shadow: {
    textShadowColor: '#000000',
    textShadowOffset: { width: 1, height: 1 },
    textShadowRadius: 2,
    padding: 1,
    backgroundColor: '#00000008',
    borderRadius: 3,
  },
  plane: { paddingRight: 3 },
  diverted: {
    backgroundColor: fixedPalette.red,
    borderRadius: 10,
    paddingHorizontal: 5,
    paddingVertical: 1,
  },
  divertedText: { ...white, fontFamily: 'FiraCode-Medium', fontSize: 8, textTransform: 'uppercase' },
})
