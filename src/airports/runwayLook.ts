/*
 * Gives the props of a runway's bar, its colour, and the marker settings that centre it on its
 * coordinate.
 */
import type { LatLng } from '@/platform/capabilities'

export interface RunwayBarProps {
  coordinate: LatLng
  rotation: number // of the runway, in degrees
  length: number
  thickness: number
}

export const runwayColor = 'rgba(156, 65, 156, 1)'
export const barPlace = { anchor: { x: 0.5, y: 0.5 }, flat: true, zIndex: 1, tracksViewChanges: false }
