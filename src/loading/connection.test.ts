/*
 * Feeds connectionProblem one faked network state per row and checks which text it picks, the
 * caller's own text being the answer whenever a missing network is not certain.
 */
import { network } from '@/platform/network'
import { connectionProblem } from './connection'

test.each([
  ['none', false, 'noInternetConnection'],
  ['wifi', false, 'noInternetConnection'],
  ['wifi', null, 'errorConnectingServer'], // the device cannot tell
  ['unknown', true, 'errorConnectingServer'],
] as const)(
  'with a network of type %s, reachable: %s, the problem is "%s"',
  async (type, reachable, text) => {
    // The verdict rests on type and isInternetReachable; isConnected merely completes the state.
    const state = { type, isConnected: type !== 'none', isInternetReachable: reachable }
    jest.spyOn(network, 'fetch').mockResolvedValueOnce(state)
    expect(await connectionProblem('errorConnectingServer')).toBe(text)
  },
)
