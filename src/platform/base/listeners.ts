/*
 * Passes each emitted value to the listeners registered at that moment, in the order they were
 * added, each call wrapped in guarded.
 */
import type { Unsubscribe } from '@/platform/capabilities'
import { guarded } from './guard'

interface Listeners<T> {
  add(listener: (value: T) => void): Unsubscribe
  emit(value: T): void
}

export function listeners<T>(): Listeners<T> {
  const entries = new Set<{ listener: (value: T) => void }>()
  return {
    add(listener) {
      // A fresh object for each call, so a function added twice is called twice and each
      // unsubscribe removes only its own entry.
      const entry = { listener }
      entries.add(entry)
      return () => {
        entries.delete(entry)
      }
    },
    emit(value) {
      // The copy fixes who hears this value, even if a listener adds or removes entries meanwhile.
      for (const { listener } of [...entries]) guarded(listener)(value)
    },
  }
}
