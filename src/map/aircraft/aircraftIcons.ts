import type { ImageSourcePropType } from 'react-native'

/** A picture that all headings share. The map turns it by `heading` and the rest that the marker adds. */
export interface AircraftPicture {
  image: ImageSourcePropType
  heading: number
}

/** Indexed by model, selection, size, phase and heading step. */
export const aircraftIcons: (AircraftPicture | undefined)[][][][][] = []

/** Rings under aircraft tracked by satellite, small and large. */
export const satellite: ImageSourcePropType[] = []
