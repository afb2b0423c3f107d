export interface AirlineRef {
  alic: string // ICAO code
  alia: string // IATA code
  alna: string // name
}
