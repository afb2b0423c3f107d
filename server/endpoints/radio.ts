/*
 * Lists the radio receivers by country, finds those of one country with their cities, and streams
 * the sound of a single one. The list and the search choose receivers by the beginning of their
 * serial, whereas the stream asks whether the receiver has a radio. The serial from the first two
 * is what the stream takes as its path.
 */
import type { RadioStationsAnswer, StationCity } from '@/contract/stations'
import { text } from '../http/input'
import { notFound, stream } from '../http/reply'
import { route } from '../http/route'
import { hash } from '../world/hash'
import type { World } from '../world/types'
import { playRadio } from './radioStream'

/** One receiver has no city record, one has not been rated. */
const withoutCity = 'EXTVHF0005'
const notRated = 'EXTVHF0007'

const radioReceivers = ({ receivers }: World) => receivers.filter(({ serial }) => serial.startsWith('EXTVHF'))

export const radioRoutes = [
  route({
    method: 'GET',
    host: 'site',
    path: '/api/vhf',
    answer({ world }) {
      const countries: RadioStationsAnswer = {}
      // The rating is worked out from the seed of the world and the serial, so nothing has to be
      // stored for it.
      for (const { countryName, lat, lon, serial } of radioReceivers(world)) {
        countries[countryName] ??= []
        countries[countryName].push({
          SN: serial,
          Audioquality: serial === notRated ? undefined : 1 + (hash(world.seed, 'quality', serial) % 5),
          ContactLat: lat,
          ContactLon: lon,
        })
      }
      return countries
    },
  }),
  route({
    method: 'GET',
    host: 'site',
    path: '/stations/search',
    query: { term: text },
    // The term must equal the country name exactly; one that matches nothing gives an empty list,
    // not a 404.
    answer: ({ query, world }) =>
      radioReceivers(world)
        .filter(({ countryName, serial }) => countryName === query.term && serial !== withoutCity)
        .map(({ city, serial }): StationCity => ({ sn: serial, city })),
  }),
  route({
    method: 'GET',
    host: 'radio',
    path: '/:sn',
    // An unknown receiver and one without a radio both end in the 404.
    answer: ({ now, path, world }) =>
      world.receiver(path.sn)?.radio === undefined
        ? notFound()
        : stream('audio/wav', response => playRadio(response, path.sn, now)),
  }),
]
