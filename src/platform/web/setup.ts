import type { PlatformHook, PlatformSetup } from '@/platform/capabilities'

declare global {
  interface Window {
    __platformSetup?: PlatformSetup
    __platform?: PlatformHook
  }
}

export const hasTestHook = __DEV__ || process.env.EXPO_PUBLIC_TEST_HOOK === '1'

// What a test laid down before the page loaded. Values in the page's address win.
function readSetup(): PlatformSetup {
  const query = new URLSearchParams(window.location.search)
  const texts = ['os', 'locale', 'country', 'link', 'dynamicLink'].flatMap(name =>
    query.has(name) ? [[name, query.get(name)]] : [],
  )
  const numbers = ['apiLevel', 'osVersion'].flatMap(name =>
    query.has(name) ? [[name, Number(query.get(name))]] : [],
  )
  const switches = ['tablet', 'notch'].flatMap(name =>
    query.has(name) ? [[name, ['1', 'true'].includes(query.get(name)!)]] : [],
  )
  return { ...window.__platformSetup, ...Object.fromEntries([...texts, ...numbers, ...switches]) }
}

/** Stands in for what the browser would say. The test hook changes it while the page runs. */
export const setup: PlatformSetup = hasTestHook ? readSetup() : {}

type Store = 'storage' | 'secrets'
const textOf = (store: Store) => JSON.stringify(setup[store] ?? {})

/** Entries that a test laid down, each set once for the tab: a reload finds what the app made of them. */
export function newEntries(store: Store) {
  const entries = Object.entries(setup[store] ?? {})
  return entries.length && sessionStorage.getItem(`setup-${store}`) === textOf(store) ? [] : entries
}

/** To be called once they are written: a page that is left before begins anew. */
export const keepEntries = (store: Store) => sessionStorage.setItem(`setup-${store}`, textOf(store))
