import { followedFlights } from './followedFlights'

test('notices that have outlived the app go when their flight is no longer followed', () => {
  const hide = jest.fn()
  const { followNotice, press } = followedFlights({ show() {}, hide })
  followNotice.stopNotification('1')
  press('2', 'unfollow')
  expect(hide.mock.calls).toEqual([['1'], ['2']])
})
