import { url } from '@/api/http/url'
import type { AircraftPicture } from './flightRecord'
import type { ServerPhoto } from './serverFlight'

export type { AircraftPicture }

/** The address of a photo, which the servers give whole or as a path of the content host. */
export const normalizeSource = <T extends string | undefined>(path: T) =>
  path && !path.startsWith('http') ? url.cdn + path : path

export const parseApiPictures = (photos: ServerPhoto[]): AircraftPicture[] =>
  photos.map(({ th, ph, phu }) => ({ imageUrl: normalizeSource(th), copyrightUrl: ph, copyright: phu }))
