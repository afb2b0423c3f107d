import type { FeatureCollection } from 'geojson'

/** The borders of the flight information regions. */
export const firBoundaries: FeatureCollection = { type: 'FeatureCollection', features: [] }
