import type { Action } from 'redux'
import * as effects from 'typed-redux-saga'
import { dispatch } from './access'

// A worker names the action that it answers, and only that action's type fits beside it. A worker that takes no
// action has it named in brackets: `takeLatest<ReturnType<typeof fetchRunways>>('RUNWAYS/FETCHING_RUNWAYS', load)`.
type TypeOf<A extends Action> = string extends A['type'] ? never : A['type']
type Worker<A> = (action: A) => unknown

const waiting = new WeakMap<Action, () => void>()
const end = (action: Action) => waiting.get(action)?.()

/**
 * For a screen that waits: dispatches the action and ends with its effect, also with a faulty one. The state tells what
 * came of it.
 */
export const perform = (action: Action) =>
  new Promise<void>(resolve => {
    waiting.set(action, resolve)
    dispatch(action)
  })

/** Answers every action of the type. */
export const takeEvery = <A extends Action<string>>(type: TypeOf<A> | TypeOf<A>[], worker: Worker<A>) =>
  effects.takeEvery(type as string, function* (action: Action) {
    try {
      yield* effects.call(worker as Worker<Action>, action)
    } finally {
      end(action)
    }
  })

/** Answers the newest action of the type; an answer still under way is given up. */
export const takeLatest = <A extends Action<string>>(type: TypeOf<A> | TypeOf<A>[], worker: Worker<A>) => {
  // Whoever waits for an answer that is given up gets the newer one.
  const awaited: Action[] = []
  return effects.takeLatest(type as string, function* (action: Action) {
    if (waiting.has(action)) awaited.push(action)
    try {
      yield* effects.call(worker as Worker<Action>, action)
    } finally {
      if (!(yield* effects.cancelled())) awaited.splice(0).forEach(end)
    }
  })
}
