/*
 * Holds the display choices for the map: its layer, brightness, weather, labels and the window
 * with a weather report. The default object is both the first state and the source of the types,
 * so a new option begins there. The general action merges at the top level only, while weather
 * layers have an action that changes one and leaves the others.
 */
import type { Restriction, Strike } from '@/map/weatherReports'
import type { RootState } from '@/store/state'

export type MapLayerName = 'auto' | 'standard' | 'terrain' | 'dark' | 'hybrid' | 'satellite'

export interface WeatherOption {
  selected: boolean
  opacity: number
  /**
   * By these units the starting values below are 1000 feet for wind, 10000 for turbulence and 6000
   * for icing.
   */
  altitude?: number // thousands of feet for wind, hundreds for turbulence and icing
}

/**
 * The casts give all layers one type, with or without an altitude. The keys become
 * `WeatherLayerId`, so a layer added here is accepted by `setWeather` at once.
 */
const weather = {
  cloud: { selected: false, opacity: 0.5 } as WeatherOption,
  totalPrecipitation: { selected: false, opacity: 0.5 } as WeatherOption,
  intensePrecipitation: { selected: false, opacity: 0.5 } as WeatherOption,
  northAmericanRadar: { selected: false, opacity: 0.5 } as WeatherOption,
  wind: { selected: false, opacity: 0.5, altitude: 1 } as WeatherOption,
  sigHigh: { selected: false, opacity: 1 } as WeatherOption,
  airSig: { selected: false, opacity: 1 } as WeatherOption,
  tfr: { selected: false, opacity: 1 } as WeatherOption,
  turbulence: { selected: false, opacity: 0.5, altitude: 100 } as WeatherOption,
  icing: { selected: false, opacity: 0.5, altitude: 60 } as WeatherOption,
  volcanic: { selected: false, opacity: 1 } as WeatherOption,
  lightning: { selected: false, opacity: 1 } as WeatherOption,
}
export type WeatherLayerId = keyof typeof weather

// The rows of an aircraft's label.
const aircraftLabelOptions = {
  airlineLogo: true,
  fn: true,
  route: false,
  act: false,
  acr: false,
  alt: false,
  speed: false,
  depa: false,
  eta: false,
  distance: false,
  arrivalIn: false,
}
export type AircraftLabelOptions = typeof aircraftLabelOptions

/**
 * The casts allow values other than the first ones: `title` would otherwise be typed as null only.
 */
export const defaultOptions = {
  layer: 'auto' as MapLayerName,
  brightness: 0, // 0 shows the map as it is, 1 is the darkest
  weather,
  weatherModal: { open: false, title: null as string | null, body: null as Restriction | Strike | null },
  weatherFirstTime: true,
  showAirports: true,
  showRunwayExtensions: false,
  showGroundVehicles: true,
  showATCboundaries: false,
  showLabels: false,
  showNite: false,
  showLastTrails: false,
  showFiledFlightPlan: true,
  overlapLabels: false,
  labelBackground: true,
  showVerticalIndicator: true,
  showLegend: false,
  showMostTrackedAnimation: true,
  showEmergencyAnimation: true,
  aircraftLabelOptions,
}
export type MapOptions = typeof defaultOptions

/**
 * Sets the given values and flips nothing. Nested objects such as `aircraftLabelOptions` must be
 * passed whole, because they replace the old one.
 */
export const toggleMapOptions = (option: Partial<MapOptions>) =>
  ({ type: 'MAPOPTIONS/TOGGLE_OPTIONS', option }) as const
/**
 * The option replaces the layer's old one entirely. Sending wind with only `selected` and
 * `opacity` would lose its altitude.
 */
export const setWeather = (key: WeatherLayerId, option: WeatherOption) =>
  ({ type: 'MAPOPTIONS/SET_WEATHER', key, option }) as const
/**
 * Closing with `open: false` alone also clears title and body, so an old report cannot show up at
 * the next opening.
 */
export const setWeatherModal = ({
  open,
  title = null,
  body = null,
}: {
  open: boolean
  title?: string | null
  body?: Restriction | Strike | null
}) => ({ type: 'MAPOPTIONS/SET_WEATHER_MODAL', open, title, body }) as const

type Action = ReturnType<typeof toggleMapOptions | typeof setWeather | typeof setWeatherModal>

export function mapOptions(state = defaultOptions, action: Action): MapOptions {
  switch (action.type) {
    case 'MAPOPTIONS/TOGGLE_OPTIONS':
      return { ...state, ...action.option }
    case 'MAPOPTIONS/SET_WEATHER':
      // Copies both levels, so the other layers keep their objects and only the named one changes.
      return { ...state, weather: { ...state.weather, [action.key]: action.option } }
    case 'MAPOPTIONS/SET_WEATHER_MODAL':
      return { ...state, weatherModal: { open: action.open, title: action.title, body: action.body } }
    default:
      return state
  }
}

declare module '@/store/state' {
  interface RootState {
    mapOptions: ReturnType<typeof mapOptions>
  }
}

export const selectMapOptions = (state: Pick<RootState, 'mapOptions'>) => state.mapOptions
