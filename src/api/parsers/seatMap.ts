/*
 * Reads the seat counts of an aircraft by class, and its body width from a flag.
 */
import type { SeatMap as ServerSeatMap } from '@/contract/flightInfo'
import type { SeatClass, SeatMap } from './flightRecord'

/**
 * The order matches the positions in the seat text: in "0|24|0|150" the 24 is business.
 */
const classes: SeatClass[] = ['first', 'business', 'premium', 'economy']

/** The classes that an aircraft has, with their seats. */
export function parseSeatMaps({ isWideBody, link, seatsConf }: ServerSeatMap): SeatMap {
  // Text without a number becomes NaN, which fails the filter below just as 0 does.
  const seats = (seatsConf ?? '').split('|').map(count => Number.parseInt(count, 10))
  return {
    bodyType: (isWideBody ?? '0') === '0' ? 'narrow' : 'wide',
    link,
    configuration: classes
      .map((name, index) => ({ class: name, seats: seats[index] ?? 0 }))
      .filter(entry => entry.seats > 0),
  }
}
