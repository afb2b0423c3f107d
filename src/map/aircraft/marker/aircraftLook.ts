/*
 * Works out how an aircraft stands on the map from its report, heading, selection and the state of
 * the map. The model, size, selection and heading pick a ready picture, and emergency, tracking
 * and satellite data add the stacking order, pulse and ring. The range check is separate: its
 * result comes back in through the input. Nothing here keeps state, so two looks can be compared
 * to see whether a redraw is needed.
 */
import { type FilterRange, mapDefaults } from '@/api/constants/mapFilter'
import { EMERGENCY_SQUAWKS } from '@/api/constants/squawks'
import type { MarkerInfo, Reading } from '@/api/markers/types'
import { type AircraftPicture, aircraftIcons, satellite } from '@/map/aircraft/aircraftIcons'
import { getModel } from '@/map/aircraft/iconModels'
import { isTrackedBySatellite } from '@/map/aircraft/labels/labelParts'
import type { MapOptions } from '@/map/mapOptionsSlice'

const BALLOON = 31
const GROUND_VEHICLE = 32

/** A heading in whole degrees, 0 to 360. */
function getAngleTransform(heading: Reading) {
  // An empty or unreadable heading counts as north.
  const angle = Number(heading) || 0
  // One turn is put right: -10 becomes 350, and 359.6 becomes -0.4 and rounds to 0. What is still
  // out of range after that falls back to 0.
  const turned = Math.round(angle > 359 ? angle - 360 : angle < 0 ? angle + 360 : angle)
  return turned > 360 || turned < 0 ? 0 : turned
}

/**
 * A range as wide as the default does not filter at all. A narrower one includes its ends and
 * hides aircraft without a value.
 */
const isHiddenBy = (range: FilterRange | false | undefined, whole: FilterRange, value?: Reading) =>
  !!range &&
  (range[0] !== whole[0] || range[1] !== whole[1]) &&
  (!value || value < range[0] || value > range[1])

/** With fewer aircraft than this on the map all are drawn large. */
export const FEW = 250

export interface LookInput {
  zoom: number
  count?: number
  isFilteredOut?: boolean
  isMostTracked?: boolean
  isEmergency?: boolean
  mapOptions: Partial<Pick<MapOptions, 'showEmergencyAnimation' | 'showMostTrackedAnimation'>>
}

interface Ranges {
  altitude?: FilterRange | false
  speed?: FilterRange | false
}

/** The filter's ranges hide an aircraft on the map itself. */
export const isFilteredOut = ({ altitude, speed }: Ranges, info: MarkerInfo) =>
  isHiddenBy(altitude, mapDefaults.filter.altitude, info.fal) ||
  isHiddenBy(speed, mapDefaults.filter.speed, info.speed)

function pictureOf(
  { zoom, count }: LookInput,
  isOnGround: boolean,
  selected: boolean,
  model: number,
  angle: number,
) {
  // An unknown count does not make pictures large; then the zoom alone decides.
  const isLarge = zoom > 6 || (count !== undefined && count < FEW)
  const isAirborne = !isOnGround && model !== GROUND_VEHICLE
  // Pictures exist for every 30 degrees, and the marker turns by the rest: 45 gives step 1 and 15
  // more degrees. A rounded heading may be 360, which has to wrap to step 0.
  const step = Math.floor((angle % 360) / 30)
  // A gap in the tables gives no picture, and the aircraft is then not drawn.
  const picture: AircraftPicture | undefined =
    aircraftIcons[model]?.[Number(selected)]?.[Number(isLarge)]?.[Number(isAirborne)]?.[step]
  return picture && { image: picture.image, rotation: picture.heading + (angle % 30), isLarge }
}

/** What stands on the map for an aircraft: its picture, a pulse and a ring. Nothing when it does not show. */
export function aircraftLook(input: LookInput, info: MarkerInfo, heading: Reading, selected: boolean) {
  if (!selected && input.isFilteredOut) return null
  const { isMostTracked, mapOptions } = input
  const model = getModel(info.model)
  const angle = model === BALLOON ? 0 : getAngleTransform(heading)
  const picture = pictureOf(input, !!info.ground, selected, model, angle)
  if (!picture) return null

  const isEmergency = input.isEmergency || EMERGENCY_SQUAWKS.includes(info.sq ?? 0)
  const isSpecial = isMostTracked || isEmergency
  // With its animation switched off, an emergency that is also most tracked falls back to that
  // pulse. The raised zIndex does not depend on these options.
  const pulse =
    isEmergency && mapOptions.showEmergencyAnimation
      ? ('emergency' as const)
      : isMostTracked && mapOptions.showMostTrackedAnimation
        ? ('mostTracked' as const)
        : null
  return {
    image: picture.image,
    rotation: picture.rotation,
    zIndex: selected ? 9 : isSpecial ? 8 : info.model === 'GRND' ? 4 : 6,
    pulse,
    ring: isTrackedBySatellite(info) ? satellite[Number(picture.isLarge)]! : null,
  }
}
export type AircraftLook = NonNullable<ReturnType<typeof aircraftLook>>

/**
 * A field added to the look must be compared here too, or a change in it alone passes for no
 * change.
 */
export const looksSame = (a: AircraftLook, b: AircraftLook) =>
  a.image === b.image &&
  a.rotation === b.rotation &&
  a.zIndex === b.zIndex &&
  a.pulse === b.pulse &&
  a.ring === b.ring
