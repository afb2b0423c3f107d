import type { FeatureCollection } from 'geojson'
import { onFirstUse } from '@/api/reference/onFirstUse'

/** The borders of the flight information regions. They are large: browsers fetch them when they are first wanted. */
export const loadFirBoundaries = onFirstUse(async () => {
  const { default: boundaries } = await import('./data/firBoundaries.json')
  return boundaries as FeatureCollection
})
