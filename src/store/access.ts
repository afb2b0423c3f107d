import type { Action, Store } from 'redux'
import type { RootState } from '@/store/state'

type AppStore = Pick<Store<RootState>, 'getState' | 'dispatch'>

let bound: AppStore | undefined

function store() {
  if (!bound) throw new Error('The store is used before it is bound.')
  return bound
}

/** The app binds its store once, so that code below it reaches the store without importing the app. */
export function bindStore(appStore: AppStore) {
  bound = appStore
}

export const getState = (): RootState => store().getState()

export const dispatch = <A extends Action>(action: A): A => store().dispatch(action as never) as A
