import { url } from '@/api/http/url'
import type { Photo } from '@/contract/flightInfo'
import type { AircraftPicture } from './flightRecord'

export type { AircraftPicture }

/** The address of a photo, which the servers give whole or as a path of the content host. */
export const normalizeSource = <T extends string | undefined>(path: T) =>
  path && !path.startsWith('http') ? url.cdn + path : path

export const parseApiPictures = (photos: Photo[]): AircraftPicture[] =>
  photos.map(({ th, ph, phu }) => ({ imageUrl: normalizeSource(th), copyrightUrl: ph, copyright: phu }))
