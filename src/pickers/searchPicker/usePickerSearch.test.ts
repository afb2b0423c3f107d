/*
 * Tests the picker's search hook with a replaced server call and fake timers. The start helper
 * draws the hook over a fixed device list and returns a function that types a text, lets time pass
 * and gives back the hook's newest state. Answers are queued one at a time, so each must be set up
 * before the text that uses it is typed.
 */
import { act, renderHook } from '@testing-library/react'
import { httpClient } from '@/api/http/httpClient'
import { network } from '@/platform/network'
import { usePickerSearch } from './usePickerSearch'

interface Airport {
  icao: string
}
const named = (...codes: string[]) => codes.map((icao): Airport => ({ icao }))
const codes = (list?: Airport[]) => list?.map(({ icao }) => icao)

const get = jest.spyOn(httpClient, 'get')
const answers = (data: unknown) => get.mockResolvedValueOnce({ data, status: 200, config: {} })
beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

function start(known: Airport[]) {
  // Made once outside the hook's callback, so redraws see the same source.
  const source = {
    url: 'airports',
    lengthSearch: 3,
    staticTrie: { search: () => known },
    filterDuplicates: (local: Airport, remote: Airport) => local.icao === remote.icao,
  }
  const { result } = renderHook(() => usePickerSearch(source))
  // The default pause is as long as the hook waits after typing, so the request goes out. The
  // async form of advancing also lets promises settle between timers.
  return async (text: string, pause = 350) => {
    await act(async () => result.current.edit(text))
    await act(() => jest.advanceTimersByTimeAsync(pause))
    return result.current
  }
}

test('what the server finds follows what the device has, each once', async () => {
  const type = start(named('LPPT'))
  answers({ data: named('LPPR', 'LPPT') })
  // The server's LPPT is dropped as a duplicate, and LPPR is added behind the device's row.
  expect(codes((await type('LPP')).list)).toEqual(['LPPT', 'LPPR'])
  // Two letters are below lengthSearch, so the old list goes and no search starts.
  expect((await type('LP')).list).toBeUndefined()
  // A failed request does not take away the row found on the device.
  get.mockRejectedValueOnce(new Error('Network Error'))
  expect(await type('LPP')).toEqual(
    expect.objectContaining({ text: 'LPP', list: named('LPPT'), loading: false }),
  )
})

test('a failure without results is explained, but never after the text has changed', async () => {
  const type = start([])
  jest
    .spyOn(network, 'fetch')
    .mockResolvedValue({ type: 'none', isConnected: false, isInternetReachable: false })
  get.mockRejectedValueOnce(new Error('Network Error'))
  expect(await type('LIS')).toMatchObject({ loading: false, error: 'noInternetConnection' })

  // Keeps the promise's reject function, so that the request for LISB can fail after the text has
  // already become L.
  let fail = (_: Error) => {}
  get.mockReturnValueOnce(new Promise((_, reject) => (fail = reject)))
  await type('LISB')
  // No time passes here: the edit alone must make the pending search outdated.
  await type('L', 0)
  fail(new Error('Network Error'))
  expect((await type('LI')).error).toBeUndefined()
})
