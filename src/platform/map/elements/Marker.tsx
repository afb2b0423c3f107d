/*
 * Sends a marker with an image to the picture canvas, any other to page elements.
 */
import type { MarkerComponent } from '@/platform/map/types'
import { ContentMarker } from './ContentMarker'
import { PictureMarker } from './PictureMarker'

export const Marker: MarkerComponent = props =>
  props.image ? <PictureMarker {...props} /> : <ContentMarker {...props} />
