/*
 * Checks that notices left over from an earlier start, which the new instance holds no record of,
 * can still be hidden, renewed or silenced.
 */
import { followedFlights } from './followedFlights'

test('notices that have outlived the app go when their flight is no longer followed', () => {
  const hide = jest.fn()
  const { followNotice, press } = followedFlights({ show() {}, hide })
  followNotice.stopNotification('1')
  press('2', 'unfollow')
  expect(hide.mock.calls).toEqual([['1'], ['2']])
})

test('notices that have outlived the app are renewed, but for those that the user has wiped away', async () => {
  const show = jest.fn()
  const settings = { designator: 'iata', locale: 'en', texts: {}, keyMap: {} } as const
  const { followNotice, events, renew } = followedFlights({
    show,
    hide() {},
    isShown: async uuid => uuid === '1',
  })
  followNotice.configure({ load: async info => ({ ...info, fnia: 'TP1354' }) })
  const silenced = jest.fn()
  events.onSilenceFollowedFlight.add(silenced)
  // A record made at time 0 is long past the ten seconds in which a new notice isn't checked for
  // being shown.
  const kept = { info: {}, made: 0, settings }
  // Notice 2 is no longer shown, so it is silenced and dropped before the count.
  expect(await renew({ '1': kept, '2': kept })).toBe(1)
  expect(show.mock.calls).toMatchObject([['1', { title: 'TP1354' }, '', { info: { fnia: 'TP1354' } }]])
  expect(silenced.mock.calls).toEqual([[{ uuid: '2' }]])
  // Ends the refresh interval that renewing has started.
  followNotice.stopNotification('1')
})
