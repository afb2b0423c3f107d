/*
 * Chooses a target from an alert by rank: the kind of event first, then the airport, and the click
 * address only when neither applies.
 */
import type { DeepLinkTarget } from '@/api/links/deepLinkTarget'
import type { AlertMessage } from '@/contract/alerts'

/**
 * Takes letters, digits and hyphens after the first occurrence of path: "/stations/EXT-1?a=1"
 * gives "EXT-1". The star also matches nothing, so the result may be "" but the match is not null.
 */
const nameAfter = (link: string, path: string) =>
  link.includes(path) ? link.slice(link.indexOf(path) + path.length).match(/^[a-z\d-]*/i)![0] : undefined

function readClickUrl(link: string): DeepLinkTarget {
  const registration = nameAfter(link, '/data/registration/')
  if (registration !== undefined) return { registration }
  const stations = nameAfter(link, '/stations/')
  if (stations !== undefined) return { stations }
  const flights = nameAfter(link, '/flight/')
  return flights === undefined ? {} : { flights }
}

/** What a tapped notification points at. */
export function parseTovrenNotification(payload?: Partial<AlertMessage>): DeepLinkTarget {
  if (!payload) return {}
  const { event_target, cs, fnic, fnia, acr, airport, click_url } = payload
  // '987' becomes 987; missing text, text without a leading number and 0 become undefined.
  const fid = Number.parseInt(payload.fid ?? '', 10) || undefined
  if (event_target === 'FLIGHT_NUMBER') return { flights: cs || fnic || fnia, fid }
  if (event_target === 'REGISTRATION') return { registration: acr, fid }
  if (airport) return { airport }
  return click_url ? readClickUrl(click_url) : {}
}
