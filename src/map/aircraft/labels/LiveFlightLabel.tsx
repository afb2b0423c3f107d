/*
 * Places one aircraft's label as a map marker in the corner that useLiveFlightLabel chooses. The
 * measured size of the box goes back to that hook through onLayout. Moves of the aircraft come
 * through the ref and go straight to the marker, while other changes of the props render the label
 * anew. The corner also decides the anchor, the square corner and the place and turn of the arrow,
 * so all of them derive from the same placement.
 */
import { memo, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import { buildAirlineLogoUrl } from '@/api/parsers/logos'
import type { Units } from '@/format/unitChoice'
import { useTexts } from '@/i18n/useTexts'
import type { LatLng } from '@/platform/capabilities'
import { CachedImage } from '@/platform/images'
import { Marker } from '@/platform/map/MapView'
import type { MarkerHandle } from '@/platform/map/types'
import { Text } from '@/platform/text'
import { ArrowLabel } from './ArrowLabel'
import { LabelRows } from './LabelRows'
import type { LabelInfo } from './labelParts'
import type { Placement } from './labelPlacement'
import { unclipped } from './unclipped'
import { useLiveFlightLabel } from './useLiveFlightLabel'

/**
 * The one operation that the owner of a label may call; the rest of the marker stays private.
 */
export type LabelHandle = Pick<MarkerHandle, 'setCoordinates'>

type Props = LabelInfo & {
  ref?: Ref<LabelHandle>
  flightId: string
  coordinate: LatLng // of the aircraft as drawn; later moves come through the handle
  margin?: number // points between the aircraft and its label
  isSelected?: boolean
  isIOS?: boolean
  units: Pick<Units, 'altitude' | 'speed' | 'distance'>
}

/**
 * Degrees clockwise, by where the label lies from its aircraft. The unturned tip points to the
 * upper right, which suits a label at the bottom left; at the top left the aircraft is to the
 * lower right, hence 90.
 */
const arrowTurns = { 'bottom-left': 0, 'top-left': 90, 'top-right': 180, 'bottom-right': 270 }
const RADIUS = 6

/** The box beside an aircraft. It draws nothing until it has found a free corner. */
export const LiveFlightLabel = memo(function LiveFlightLabel({
  ref,
  flightId,
  coordinate,
  margin = 0,
  isSelected = false,
  isIOS = false,
  units,
  ...label
}: Props) {
  const marker = useRef<MarkerHandle>(null)
  // Holds the airline whose logo failed to load, not a mere flag, so the logo of another airline
  // is still tried.
  const [missingLogo, setMissingLogo] = useState<string>()
  const texts = useTexts()
  const { placement, position, setSize, moved } = useLiveFlightLabel(flightId, coordinate, margin)

  // A move sets the marker directly, without a render, and then tells the hook so that its own
  // position follows.
  useImperativeHandle(
    ref,
    () => ({
      setCoordinates(to) {
        marker.current?.setCoordinates(to)
        moved(to)
      },
    }),
    [moved],
  )

  // Phones keep a still picture of the label, which has to be taken again when it says something else.
  const content = JSON.stringify([label, units, placement])
  // biome-ignore lint/correctness/useExhaustiveDependencies: the content is what the picture shows.
  useEffect(() => {
    // The content is a string, so equal parts in new objects cause no new picture. The texts are a
    // dependency of their own because translated words are not part of the content.
    if (!isIOS) marker.current?.redraw()
  }, [isIOS, content, texts])

  // This has to stay below the hooks, which must run in the same order on every render.
  if (!placement) return null
  // The placement says where the label lies from the aircraft, so the anchor is the opposite
  // corner: for bottom left it is x 1, y 0, the box's top right.
  const [vertical, horizontal] = placement
  const { airline, isTrackedBySatellite, showBackground } = label
  // The header is at the top of the box, so it touches the arrow only when the label lies below.
  // The arrow then takes the header's darker colour.
  const headerFacesAircraft = isTrackedBySatellite && vertical === 'bottom'
  return (
    <Marker
      ref={marker}
      identifier={`label-${flightId}`}
      coordinate={position}
      anchor={{ x: horizontal === 'left' ? 1 : 0, y: vertical === 'bottom' ? 0 : 1 }}
      flat
      tracksViewChanges={false}
      zIndex={isSelected ? 9 : 5}
    >
      <View
        style={towardsAircraft(placement, margin, isIOS)}
        onLayout={({ nativeEvent: { layout } }) => setSize(layout.width, layout.height)}
      >
        <View style={[showBackground && styles.background, corners(placement)]}>
          {isTrackedBySatellite && (
            <View style={[styles.header, corners(placement, true)]}>
              <Text style={styles.headerText}>Tracked By Satellite</Text>
            </View>
          )}
          <View style={styles.body}>
            {airline && airline !== missingLogo && (
              <CachedImage
                source={{ uri: buildAirlineLogoUrl({ airline }) }}
                style={styles.logo}
                onLoad={() => marker.current?.redraw()}
                onError={() => setMissingLogo(airline)}
              />
            )}
            <LabelRows units={units} {...label} />
          </View>
        </View>
        <View style={[styles.arrow, arrowPlace(placement)]}>
          <ArrowLabel
            rotation={arrowTurns[`${vertical}-${horizontal}`]}
            color={headerFacesAircraft ? 'rgba(0, 0, 0, .8)' : 'rgba(0, 0, 0, .3)'}
          />
        </View>
      </View>
    </Marker>
  )
}, saysTheSame)

/**
 * The coordinate is left out because moves arrive through the handle. Other fields are compared by
 * identity, so a new but equal units object renders the label again.
 */
function saysTheSame(before: Props, now: Props) {
  const fields = Object.keys(now) as (keyof Props)[]
  return fields.every(field => field === 'coordinate' || before[field] === now[field])
}

/**
 * The sides of the label that face the aircraft: bottom left gives Top and Right. They are
 * capitalised to be joined into style names such as paddingTop.
 */
const facing = ([vertical, horizontal]: Placement) =>
  [vertical === 'bottom' ? 'Top' : 'Bottom', horizontal === 'right' ? 'Left' : 'Right'] as const

/**
 * For bottom left with a margin of 10 this gives paddingTop and paddingRight 3, marginTop and
 * marginRight 10, and on iOS also top and right 0.
 */
function towardsAircraft(placement: Placement, margin: number, isIOS: boolean): ViewStyle {
  const [vertical, horizontal] = facing(placement)
  return {
    [`padding${vertical}`]: 3,
    [`padding${horizontal}`]: 3,
    [`margin${vertical}`]: margin,
    [`margin${horizontal}`]: margin,
    ...(isIOS && { position: 'absolute', [vertical.toLowerCase()]: 0, [horizontal.toLowerCase()]: 0 }),
  }
}

// Round, but for the corner nearest to the aircraft.
function corners(placement: Placement, onlyTop = false) {
  // The square corner is written last to override the rounding: bottom left sets
  // borderTopRightRadius to 0. With onlyTop the lower corners of the header get no rounding.
  const [vertical, horizontal] = facing(placement)
  return {
    ...(onlyTop ? { borderTopLeftRadius: RADIUS, borderTopRightRadius: RADIUS } : { borderRadius: RADIUS }),
    [`border${vertical}${horizontal}Radius`]: 0,
  }
}

/**
 * Moves the arrow 5 points out of the box at the corner facing the aircraft.
 */
function arrowPlace(placement: Placement) {
  const [vertical, horizontal] = facing(placement)
  return { [vertical.toLowerCase()]: -5, [horizontal.toLowerCase()]: -5 }
}

const styles = StyleSheet.create({
  background: { backgroundColor: 'rgba(0, 0, 0, .3)' },
  header: { backgroundColor: 'rgba(0, 0, 0, .8)', padding: 4 },
  headerText: {
    color: 'white',
    fontFamily: 'FiraCode-SemiBold',
    fontSize: 8,
    lineHeight: 9,
    textAlign: 'center',
    textTransform: 'uppercase',
  },
  body: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingTop: 3,
    paddingHorizontal: 3,
    paddingBottom: 2,
  },
  logo: { width: 20, height: 20, ...unclipped },
  arrow: { position: 'absolute' },
})
