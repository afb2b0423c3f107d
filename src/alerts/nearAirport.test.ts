/*
 * Plays a series of visits against the airport check, each with its hour and position, and
 * compares the titles of the notifications posted. Stored values last through the visits of one
 * case and are removed before the next.
 */
import { getAirports } from '@/api/reference/airports'
import { getCurrentPosition } from '@/core/position'
import { notifications } from '@/platform/notifications'
import { storage } from '@/platform/storage'
import { nearAirportNotification } from './nearAirportCheck'

jest.mock('@/api/reference/airports')
jest.mock('@/core/position')

const airports = [
  ['LPPT', 'LIS', 'Lisbon', 38.7742, -9.1342],
  ['LPMT', '', 'Montijo', 38.7039, -9.0359], // 11.6 km away
]
const post = jest.spyOn(notifications, 'post').mockImplementation()
const hour = 3_600_000
const start = Date.UTC(2025, 0, 6)

beforeEach(async () => {
  post.mockClear()
  jest.mocked(getAirports).mockResolvedValue(airports as never)
  await storage.multiRemove(['airports-near-notification', 'airports-near-notification-time'])
})

const lisbon = [38.77, -9.13]
const montijo = [38.705, -9.036]
/**
 * Just outside the radius of 10 km, so the check finds no airport here.
 */
const farAway = [38.87, -9.1342] // 10.6 km from Lisbon

// In the first case the visit at hour 20 renews the stored time, so hour 40 is only 72,000 seconds
// later. In the second, hour 12 finds no airport and stores nothing, so at hour 25 it is 90,000
// seconds, more than a day.
test.each([
  [
    'once during a stay',
    [
      [0, lisbon],
      [20, lisbon],
      [40, lisbon],
    ],
    ['Lisbon'],
  ],
  [
    'again after a day away',
    [
      [0, lisbon],
      [12, farAway],
      [25, lisbon],
    ],
    ['Lisbon', 'Lisbon'],
  ],
  [
    'at once at another one',
    [
      [0, lisbon],
      [1, montijo],
    ],
    ['Lisbon', 'Montijo'],
  ],
  ['never from afar', [[0, farAway]], []],
  ['never without a position', [[0, undefined]], []],
] as [string, [number, number[] | undefined][], string[]][])(
  'an airport is announced %s',
  async (_, visits, names) => {
    for (const [hours, place] of visits) {
      jest.spyOn(Date, 'now').mockReturnValue(start + hours * hour)
      // The zeros only satisfy the types: without a place the position is rejected.
      const [latitude = 0, longitude = 0] = place ?? []
      const position = jest.mocked(getCurrentPosition)
      if (place) position.mockResolvedValue({ coords: { latitude, longitude, altitude: 0 } })
      else position.mockRejectedValue(new Error('none'))
      await nearAirportNotification()
    }
    expect(post.mock.calls.map(([{ title }]) => title)).toEqual(names.map(name => `Welcome to ${name}`))
  },
)
