/**
 * Describes the credentials for weather data, the times for which data exists, and the answers on
 * flight restrictions, lightning and volcanoes, as types only.
 */
export interface WeatherCredentials {
  key: string
  [parameter: string]: string
}

/**
 * A tuple of exactly one element, so index 0 can be read without a check for undefined.
 */
export type WeatherMeta = [
  {
    time: string
    created: string
    valid_times?: string[]
  },
]

export interface Limit {
  value: number
  units: string
}
export interface TfrAnswer {
  tfrs: {
    data: {
      id: string
      name: string
      type: string
      text: string
      issueTime?: string
      valid_begin?: string
      valid_end?: string
      modified?: string
      comment?: string
      altitude?: { min?: Limit; max?: Limit }
      /**
       * From the outside in: polygons, their rings, the points of a ring, then longitude before
       * latitude.
       */
      geometry?: { type: 'MultiPolygon'; coordinates: [lon: number, lat: number][][][] }
    }[]
  }
}
export interface LightningAnswer {
  lightning: {
    data: {
      coordinates: [lon: number, lat: number]
      intensity: number
      multiplicity: number
      type: string
      time: string
    }[]
  }
}
export interface VolcanoAnswer {
  volcanic_eruptions: {
    data: { volcano: { name: string; coordinates: [lon: number, lat: number]; summit_elevation: Limit } }[]
  }
}
