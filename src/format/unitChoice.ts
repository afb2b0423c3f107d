/** The user's choice of units, kept in the settings. */
export interface Units {
  altitude: 'ft' | 'm'
  distance: 'NM' | 'km' | 'mi'
  speed: 'kts' | 'km/h' | 'mph'
  latlng: 'decimals' | 'degrees'
  designator: Designator
  temperature: 'celsius' | 'fahrenheit'
}
export type Designator = 'iata' | 'icao'
