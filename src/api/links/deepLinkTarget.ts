/** What a link or a tapped notification points at. Values are texts unless the sender gave a number. */
export interface DeepLinkTarget {
  flights?: string // flight number or callsign
  fid?: number | string
  registration?: string
  airport?: string
  airline?: string
  aircraft?: string
  stations?: string // receiver serial
  referrer?: string
  replay?: string // flight id
  page?: string // "flight"
  query?: string // flight number of that page
  action?: string // "focusMap"
  type?: string
  id?: string
  location?: string // "lat,lng"
  lat?: string
  lng?: string
  z?: string
  flightId?: string
  [query: string]: string | number | undefined
}
