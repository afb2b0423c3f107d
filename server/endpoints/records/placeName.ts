/*
 * Names what lies below a position by its nearest airport: the country up to 500 km away, city and
 * state as well within 60 km, and beyond that an ocean.
 */
import type { Place, World } from '../../world/types'

interface PlaceName {
  city?: string
  state?: string
  country: string
}

/** The town, the country or the ocean below a position. */
export function placeName(world: World, place: Place): PlaceName {
  const [nearest] = world.nearestAirports(place, 1)
  // This also covers a world that returns no airport.
  if (!nearest || nearest.meters > 500_000) return { country: oceanName(place) }
  const { city, country, state } = nearest.airport
  const isNear = nearest.meters < 60_000
  return { country: world.countryName(country), ...(isNear && { city, state }) }
}

/**
 * The order matters: the polar seas are settled first, then the Atlantic by longitude. Latitude
 * -20 and longitude 80 give the Indian Ocean, while what is left over, such as longitude 150, is
 * Pacific.
 */
function oceanName({ lat, lon }: Place) {
  if (lat > 70) return 'Arctic Ocean'
  if (lat < -60) return 'Southern Ocean'
  const half = lat < 0 ? 'South' : 'North'
  if (lon > -70 && lon < 20) return `${half} Atlantic`
  if (lon >= 20 && lon < 100 && lat < 30) return 'Indian Ocean'
  return `${half} Pacific`
}
