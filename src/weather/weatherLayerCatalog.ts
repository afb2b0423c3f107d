import { serverSettings } from '@/api/settings'
import type { WeatherProduct } from '@/contract/weather'
import type { TextKey } from '@/i18n/i18n'
import type { WeatherLayerId } from '@/map/mapOptionsSlice'

const { webApi, content } = serverSettings

interface WeatherLayer {
  label: TextKey
  thumb: string
  update?: number // minutes from one product to the next; without it one load is enough
  code?: (altitude?: number) => string // of the product; layers without it have no tiles
  style?: 'WindBarb'
  meta: Partial<WeatherProduct> // its valid times ascend here
  selectedDateTime?: number // the valid time in use, as an index
}

const product = (code: string) => ({ code: () => code, meta: {} })

/** All weather layers, in the order in which they are listed and lie upon one another. */
export const weatherLayerCatalog: Record<WeatherLayerId, WeatherLayer> = {
  cloud: {
    label: 'cloudCoverage',
    thumb: `${content}/img/weather/cloud.jpg`,
    update: 60,
    ...product('C09-0x0316-0'),
  },
  totalPrecipitation: {
    label: 'totalPrecipitation',
    thumb: `${content}/img/weather/total_precipitation.jpg`,
    update: 360,
    ...product('gfs-preciprate-inph-surface'),
  },
  intensePrecipitation: {
    label: 'intensePrecipitation',
    thumb: `${content}/img/weather/intense_precipitation.jpg`,
    update: 15,
    ...product('C09-0x0374-0'),
  },
  northAmericanRadar: {
    label: 'northAmericanRadar',
    thumb: `${content}/img/weather/north_american_radar_v2.jpg`,
    update: 2,
    ...product('north-american-radar'),
  },
  wind: {
    label: 'windBarbs',
    thumb: `${content}/img/weather/wind.jpg`,
    update: 360,
    code: altitude => `gfs-halfdeg-windvector-${altitude}kft-msl`,
    style: 'WindBarb',
    meta: {},
  },
  sigHigh: {
    label: 'significantWeatherFL250360',
    thumb: `${content}/img/weather/sig_wx.jpg`,
    update: 360,
    ...product('sigwx-high'),
  },
  airSig: {
    label: 'airmetsAndSigmets',
    thumb: `${content}/img/weather/airmets_sigmets.jpg`,
    ...product('airmets-and-sigmets'),
  },
  tfr: {
    label: 'tempFlightRest',
    thumb: `${webApi}/img/weather/tfr.jpg`,
    ...product('tfr'),
  },
  turbulence: {
    label: 'turbulence',
    thumb: `${webApi}/img/weather/turbulence.jpg`,
    update: 360,
    code: altitude => `wafs-hires-turbulence-fl${altitude}`,
    meta: {},
  },
  icing: {
    label: 'icing',
    thumb: `${webApi}/img/weather/icing.jpg`,
    update: 360,
    code: altitude => `wafs-hires-icing-fl${String(altitude).padStart(3, '0')}`,
    meta: {},
  },
  volcanic: {
    label: 'volcanicEruptions',
    thumb: `${content}/img/weather/volcanic.jpg`,
    meta: { time: new Date().toISOString() },
  },
  lightning: {
    label: 'lightning',
    thumb: `${webApi}/img/weather/lightning.jpg`,
    meta: {},
  },
}

export const weatherLayerIds = Object.keys(weatherLayerCatalog) as WeatherLayerId[]
export const tileLayerIds = weatherLayerIds.filter(id => weatherLayerCatalog[id].code)

const listeners = new Set<() => void>()

/** The catalogue changes beside the store, whenever the weather service has news. */
export const catalogChanges = {
  tell() {
    for (const listener of [...listeners]) listener()
  },
  listen(listener: () => void) {
    listeners.add(listener)
    return () => void listeners.delete(listener)
  },
}
