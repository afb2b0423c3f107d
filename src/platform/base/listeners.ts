import type { Unsubscribe } from '../capabilities'
import { throwLater } from './guard'

export interface Listeners<T> {
  add(listener: (value: T) => void): Unsubscribe
  emit(value: T): void
}

// A listener that throws is reported as an uncaught error and does not stop the others.
export function listeners<T>(): Listeners<T> {
  const entries = new Set<{ listener: (value: T) => void }>()
  return {
    add(listener) {
      const entry = { listener }
      entries.add(entry)
      return () => {
        entries.delete(entry)
      }
    },
    emit(value) {
      for (const { listener } of [...entries]) {
        try {
          listener(value)
        } catch (error) {
          throwLater(error)
        }
      }
    },
  }
}
