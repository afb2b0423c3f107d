/*
 * Shows the legend at the bottom of the map, as a single button that opens and closes on a press.
 * Closed, it holds the heading and the altitude bar; opened, the facts about the map come above
 * them. Whether it appears at all is a setting in the store, while being open is state of the
 * component alone.
 */
import { useState } from 'react'
import { Pressable, View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { capitalize } from '@/i18n/capitalize'
import { t } from '@/i18n/i18n'
import { withColon } from '@/i18n/withColon'
import { mapScreenStyles } from '@/map/mapScreenStyles'
import { useSelector } from '@/store/hooks'
import { fixedPalette } from '@/ui/alwaysLight/palette'
import { glyph } from '@/ui/icons/glyph'
import { isIOSHomeBar } from '@/ui/screen'
import { B4 } from '@/ui/text/Type'
import { LegendAltitudeBar } from './LegendAltitudeBar'
import { MapFacts } from './MapFacts'

/** In points, once it is opened; longer texts wrap. */
export const LEGEND_WIDTH = 300

interface LegendProps {
  /**
   * It wins only when smaller than LEGEND_WIDTH: 250 gives 250, 500 gives 300.
   */
  maxWidth: number // beside the map's buttons
}

/** What the colours on the map mean; opened, also what the map shows now. */
export const MapLegend = (props: LegendProps) => {
  // Hiding the legend unmounts `Legend`, so it is closed again when it comes back.
  const isShown = useSelector(state => state.mapOptions.showLegend)
  return isShown && <Legend {...props} />
}

function Legend({ maxWidth }: LegendProps) {
  const [isExpanded, setExpanded] = useState(false)
  // An open playback card lifts the legend by 60 points.
  const isPlaybackOpen = useSelector(state => state.mapCards.playback.visible)
  const unit = useSelector(state => state.settings.units.altitude)
  // Made once and put in one of two places: beside the chip while closed, right above the bar
  // while open. An empty view then takes its place in the top row, so that `space-between` still
  // holds the chip at the right.
  const heading = <B4 color="light">{withColon(`${t('altitudeCap')} (${t('inUnit', { unit })})`)}</B4>
  return (
    <Pressable
      accessibilityRole="button"
      aria-expanded={isExpanded}
      onPress={() => setExpanded(!isExpanded)}
      style={[
        mapScreenStyles.safeMapIconContainerBottom,
        styles.box,
        {
          bottom: isPlaybackOpen ? 60 : 0,
          maxWidth: Math.min(LEGEND_WIDTH, maxWidth),
          marginBottom: isIOSHomeBar ? 10 : 0,
        },
      ]}
    >
      <View style={styles.top}>
        {isExpanded ? <View /> : heading}
        <Chip isExpanded={isExpanded} />
      </View>
      {isExpanded && (
        <>
          <MapFacts />
          {heading}
        </>
      )}
      <LegendAltitudeBar />
    </Pressable>
  )
}

/**
 * A circle of radius 104 around (128, 128), drawn as two half arcs, since an arc that ends where
 * it starts draws nothing.
 */
const ring = { line: 'M128 24a104 104 0 1 0 0 208a104 104 0 1 0 0 -208', width: 20 }
/**
 * The line runs from y 146 to a tip at 102 and back; `Down` mirrors it with its tip at 154.
 */
const Up = glyph([ring, { line: 'M84 146l44 -44l44 44', width: 20 }])
const Down = glyph([ring, { line: 'M84 110l44 44l44 -44', width: 20 }])

function Chip({ isExpanded }: { isExpanded: boolean }) {
  // The arrow tells what a press will do, not the present state: down closes, up opens.
  const Arrow = isExpanded ? Down : Up
  return (
    <View style={styles.chip}>
      <B4 bold color="light">
        {capitalize(t(isExpanded ? 'less' : 'more'))}
      </B4>
      <Arrow height={8} color={fixedPalette.white} />
    </View>
  )
}

const styles = StyleSheet.create({
  box: { minWidth: 160, padding: 7, borderRadius: 8 },
  top: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    marginBottom: 5,
  },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    paddingHorizontal: 2,
    borderRadius: 20,
    backgroundColor: fixedPalette.black,
  },
})
