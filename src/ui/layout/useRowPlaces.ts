import { useMemo } from 'react'
import { useWindowDimensions } from 'react-native'
import { MAX_FONT_SCALE } from '@/platform/text'

/**
 * Where each row of a long list stands: the list needs to know before it has drawn them, so that its scroll bar reaches
 * the end. `heightOf` gets the size of the system's text, and includes the space below the row.
 */
export function useRowPlaces<Row>(rows: Row[], heightOf: (row: Row, fontScale: number) => number) {
  const fontScale = Math.min(useWindowDimensions().fontScale, MAX_FONT_SCALE)
  return useMemo(() => {
    let offset = 0
    return rows.map((row, index) => {
      const place = { index, length: heightOf(row, fontScale), offset }
      offset += place.length
      return place
    })
  }, [rows, heightOf, fontScale])
}
