/*
 * Checks that keepRunning revives a failed effect after its pause without disturbing its
 * neighbour.
 */
import { runSaga, stdChannel } from 'redux-saga'
import { fork, takeEvery } from 'typed-redux-saga'
import { keepRunning } from './rootSaga'

test('an effect with a fault starts again after a pause, while the others go on', async () => {
  jest.useFakeTimers()
  const channel = stdChannel()
  const answered: string[] = []
  function* fragile() {
    yield* takeEvery('ask', ({ fault }: { type: 'ask'; fault?: boolean }) => {
      if (fault) throw new Error('fault')
      answered.push('fragile')
    })
  }
  function* sound() {
    yield* takeEvery('ask', () => void answered.push('sound'))
  }
  runSaga({ channel }, function* all() {
    yield* fork(keepRunning, fragile)
    yield* fork(keepRunning, sound)
  })

  // The throw ends fragile together with its watcher, so the second action also finds only sound
  // listening.
  channel.put({ type: 'ask', fault: true })
  channel.put({ type: 'ask' })
  expect(answered).toEqual(['sound', 'sound'])
  // Matches restartPause. The async variant also lets promises settle between timers.
  await jest.advanceTimersByTimeAsync(1000)
  jest.useRealTimers()
  channel.put({ type: 'ask' })
  // Sorted, because the restarted effect may answer in a different place.
  expect(answered.slice(2).sort()).toEqual(['fragile', 'sound'])
})
