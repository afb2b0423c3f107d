/*
 * Checks with a stubbed GET what the fleet requests send and which answers they refuse.
 */
import { httpClient } from '@/api/http/httpClient'
import { ajaxFleet, ajaxFleetTracker } from './fleetTrackerRequest'

const get = jest.spyOn(httpClient, 'get')
const answer = (data: unknown) => ({ data, status: 200, config: {} })

test('the fleet is asked for at the time of the map', async () => {
  get.mockResolvedValue(answer([]))
  // t is set in both calls, so only enabled decides whether the time is sent.
  const playback = { enabled: false, playing: false, t: Date.now() - 1000, rate: 0, start: null }
  const ask = (enabled: boolean) =>
    ajaxFleetTracker(
      2,
      { ...playback, enabled } as Parameters<typeof ajaxFleetTracker>[1],
      { token: 'u' },
      'en',
    )
  await ask(false)
  await ask(true)
  expect(get.mock.calls.map(([, options]) => options!.params!.t)).toEqual([undefined, playback.t])
})

// Only an array passes as a fleet; the empty string could otherwise be mistaken for a fleet
// without aircraft.
test.each(['Server Error', '', { status: 'error' }])('%j is no fleet, not even an empty one', async body => {
  get.mockResolvedValue(answer(body))
  await expect(ajaxFleet({})).rejects.toThrow('API request failed')
})
