import type { ImageSourcePropType } from 'react-native'
import { drawAircraft } from '@/ui/pictures/drawing'
import { picture } from '@/ui/pictures/picture'
import { rings } from '@/ui/pictures/symbols'

/** A picture shows its aircraft flying north: the marker turns it by `heading` and by the rest of its own. */
export interface AircraftPicture {
  readonly image: ImageSourcePropType
  readonly heading: number
}

// In the order of the picture models.
const TYPES = [
  'A320', 'A310', 'A333', 'A343', 'A346', 'A359', 'A388', 'B738', 'B752', 'B763', 'B789',
  'B772', 'B773', 'B744', 'RJ85', 'AT42', 'MD80', 'E190', 'MD11', 'C56X', 'GLF5', 'C172',
  'C425', 'AS26', 'HELI', 'HELI', 'C17', 'F35', 'SENTRY', 'A3ST', 'UAV', 'BALL', 'CAR',
] // biome-ignore format: a table

const STEPS = 12
const EITHER = [false, true]

function headings(type: string, selected: boolean, large: boolean, airborne: boolean): AircraftPicture[] {
  let image: ImageSourcePropType | undefined
  const steps = type === 'BALL' ? 1 : STEPS
  return Array.from({ length: steps }, (_, step) => ({
    // Made when it is first shown: a map needs few of them, and each only once for all headings.
    get image() {
      image ??= picture(drawAircraft(type, { selected, large, airborne }))
      return image
    },
    heading: (step * 360) / STEPS,
  }))
}

const looks = (type: string) =>
  EITHER.map(selected =>
    EITHER.map(large =>
      (type === 'CAR' ? [false] : EITHER).map(airborne => headings(type, selected, large, airborne)),
    ),
  )

/** Indexed by model, selection, size, phase (on the ground, airborne) and heading step of 30 degrees. */
export const aircraftIcons: AircraftPicture[][][][][] = []
TYPES.forEach((type, model) => {
  aircraftIcons[model] = type === TYPES[model - 1] ? aircraftIcons[model - 1]! : looks(type)
})

/** Rings under aircraft tracked by satellite: small, large. */
export const satellite = rings.map(picture)
