import type { ImageSourcePropType } from 'react-native'
import type { Drawing } from './drawing'

/** Sharp at every density, and nothing to fetch. The name tells the pictures apart in tests. */
export const picture = ({ file, width, height, svg }: Drawing): ImageSourcePropType => ({
  uri: `data:image/svg+xml;name=${file},${encodeURIComponent(svg())}`,
  width,
  height,
})
