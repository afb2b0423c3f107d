import { create } from '@bufbuild/protobuf'
import { FlightsQuerySchema } from '@/api/live/flights_pb'
import type { Services } from '../services'
import { mapAnswer } from './mapAnswer'

/** The first map of the whole world takes five times as long as all later ones, so nobody should wait for it. */
export function warmUp(services: Services) {
  const query = create(FlightsQuerySchema, { sources: ['adsb'], options: ['onair', 'ground'] })
  mapAnswer(query, { ...services, language: 'en', now: services.world.clock.now() })
}
