/*
 * Runs the effects in a real store with the saga middleware and checks when the promises of
 * `perform` end. The first test answers requests out of order, the second lets the worker throw.
 */
import { applyMiddleware, legacy_createStore as createStore } from 'redux'
import createSagaMiddleware from 'redux-saga'
import { all } from 'typed-redux-saga'
import { bindStore } from './access'
import { perform, takeEvery, takeLatest } from './effects'

/**
 * A timer fires after the pending promise callbacks, so by then the sagas and those who wait have
 * moved on.
 */
const turn = () => new Promise(resolve => setTimeout(resolve))

test('who waits for an action goes on with its effect, or with the one that took its place', async () => {
  // Filled in the order of dispatch: 0 and 1 are the saves, 2 and 3 the loads.
  const answers: (() => void)[] = []
  const ask = () => new Promise<void>(resolve => answers.push(resolve))
  const effects = createSagaMiddleware()
  bindStore(createStore(() => ({}), applyMiddleware(effects)) as never)
  effects.run(function* () {
    yield* all([takeEvery<{ type: 'SAVE' }>('SAVE', ask), takeLatest<{ type: 'LOAD' }>('LOAD', ask)])
  })

  const ended: string[] = []
  const start = (name: string, type: string) => perform({ type }).then(() => ended.push(name))
  start('first save', 'SAVE')
  start('second save', 'SAVE')
  start('first load', 'LOAD')
  start('second load', 'LOAD')
  const steps = []
  // Answer 2 belongs to the load that was given up and ends nobody; answer 3 ends both loads.
  for (const answer of [1, 0, 2, 3]) {
    answers[answer]!()
    await turn()
    steps.push([...ended.splice(0)])
  }
  expect(steps).toEqual([['second save'], ['first save'], [], ['first load', 'second load']])
})

test.each([
  ['every', takeEvery],
  ['the latest', takeLatest],
])('a fault in the effect that answers %s action leaves nobody waiting', async (_, take) => {
  const effects = createSagaMiddleware({ onError() {} })
  bindStore(createStore(() => ({}), applyMiddleware(effects)) as never)
  const fail = () => {
    throw new Error('fault')
  }
  // Must run before `perform`, because a saga misses actions dispatched before it listens.
  effects.run(() => take<{ type: 'SAVE' }>('SAVE', fail))
  await perform({ type: 'SAVE' })
})
