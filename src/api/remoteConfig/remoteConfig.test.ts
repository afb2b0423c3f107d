/*
 * Takes the configuration through a failed fetch and then a good one. Both are in one test because
 * the state lives in the module and the second half builds on the first.
 */
import { firebaseRemoteConfigGetValue, firebaseRemoteConfigInit, isFBRCInit } from './remoteConfig'

const mockFetch = jest.fn()
const mockListen = jest.fn()
/**
 * "TRUE" differs from the default and checks that letter case is ignored; "no record" is not JSON,
 * so reading it as such must give null.
 */
const mockValues: Record<string, string> = { use_clarity: 'TRUE', social_links: 'no record' }
jest.mock('@/platform/remoteConfig', () => ({
  remoteConfig: {
    setDefaults: async () => undefined,
    fetchAndActivate: () => mockFetch(),
    onConfigUpdated: () => mockListen(),
    getValue: (key: string) => ({ asString: () => mockValues[key] ?? '' }),
  },
}))

test('the defaults count until the server answers', async () => {
  mockFetch.mockRejectedValueOnce(new Error('offline'))
  await firebaseRemoteConfigInit()
  // An import is a live binding, so this sees the value as it is now and not as it was at load.
  expect(isFBRCInit).toBe(false)
  expect(firebaseRemoteConfigGetValue('use_clarity', 'bool')).toBe(false)
  expect(firebaseRemoteConfigGetValue('unknown')).toBeNull()

  await firebaseRemoteConfigInit()
  await firebaseRemoteConfigInit()
  expect(isFBRCInit).toBe(true)
  // Of three calls, the failed one and the good one listen; the last returns at once.
  expect(mockListen).toHaveBeenCalledTimes(2)
  expect(firebaseRemoteConfigGetValue('use_clarity', 'bool')).toBe(true)
  expect(firebaseRemoteConfigGetValue('social_links', 'json')).toBeNull()
  // Once fetched, an unknown key gives the empty text of the service, where the defaults gave
  // null.
  expect(firebaseRemoteConfigGetValue('unknown')).toBe('')
})
