import type { Action } from 'redux'
import * as effects from 'typed-redux-saga'

// A worker names the action that it answers, and only that action's type fits beside it. A worker that takes no
// action has it named in brackets: `takeLatest<ReturnType<typeof fetchRunways>>('RUNWAYS/FETCHING_RUNWAYS', load)`.
type TypeOf<A extends Action> = string extends A['type'] ? never : A['type']
type Worker<A> = (action: A) => unknown

/** Answers every action of the type. */
export const takeEvery = <A extends Action<string>>(type: TypeOf<A> | TypeOf<A>[], worker: Worker<A>) =>
  effects.takeEvery(type as string, worker as Worker<Action>)

/** Answers the newest action of the type; an answer still under way is given up. */
export const takeLatest = <A extends Action<string>>(type: TypeOf<A> | TypeOf<A>[], worker: Worker<A>) =>
  effects.takeLatest(type as string, worker as Worker<Action>)
