import type { Action } from 'redux'
import { call, cancel, fork, select, take } from 'typed-redux-saga'
import type { RootState } from '@/store/state'

interface Mode {
  isOn(state: RootState): boolean
  /** What may turn the mode on or off. */
  isChange(action: Action): boolean
  /** Runs until the mode ends. */
  keep(): Generator
  leave(): Generator
}

/** Does what belongs to a mode of the map, each time that the map enters it. */
export function* followMode({ isOn, isChange, keep, leave }: Mode) {
  for (;;) {
    while (!(yield* select(isOn))) yield* take(isChange)
    const mode = yield* fork(keep)
    while (yield* select(isOn)) yield* take(isChange)
    yield* cancel(mode)
    yield* call(leave)
  }
}
