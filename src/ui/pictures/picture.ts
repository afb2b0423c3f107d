import type { ImageSourcePropType } from 'react-native'
import type { Drawing } from './drawing'
import { files } from './files'

/** The maps of phones take no vectors. */
export const picture = ({ file }: Drawing): ImageSourcePropType => files[file]!
