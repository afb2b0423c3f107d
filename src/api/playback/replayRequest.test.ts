/*
 * Checks where a replay starts and what comes back without a track, with the client's get replaced
 * by prepared answers.
 */
import { httpClient } from '@/api/http/httpClient'
import { ajaxReplay } from './replayRequest'

const get = jest.spyOn(httpClient, 'get')
const answer = (data: unknown) => ({ data, status: 200, config: {} })

/**
 * The first point has an altitude of 0, which counts as missing, so the track case takes the
 * flight's 900; its heading of 90 goes before the flight's 9.
 */
const trails = { 1000: [45, 5, 0, 90, 100], 2000: [46, 6, 500, 0, 120] }
test.each<[string, object, object]>([
  [
    'the first position',
    { firstla: 1, firstlo: 2, lastla: 3, lastlo: 4 },
    { coords: { latitude: 1, longitude: 2 } },
  ],
  ['the last position', { lastla: 3, lastlo: 4 }, { coords: { latitude: 3, longitude: 4 } }],
  [
    'the track',
    { alt: 900, hd: 9 },
    { coords: { latitude: 45, longitude: 5 }, info: { fal: 900, angle: 90, speed: 100 } },
  ],
])('a replay starts at %s', async (_, flight, marker) => {
  get.mockResolvedValue(answer({ flight, trails }))
  expect(await ajaxReplay({ fid: 7 })).toMatchObject({
    marker: { id: '7', ...marker },
    route: [{ color: '#bd3d9d' }],
  })
})

test('there is no replay without a track', async () => {
  get.mockResolvedValue(answer({ flight: {}, trails: {} }))
  expect(await ajaxReplay({ fid: 7 })).toEqual({})
})
