import { useSyncExternalStore } from 'react'
import { listeners } from '@/platform/base/listeners'

/** A value that components follow without a redraw of what lies above them. */
export class Held<Value> {
  private readonly changes = listeners<void>()
  constructor(private value: Value) {}

  readonly listen = (listener: () => void) => this.changes.add(listener)
  readonly get = () => this.value
  set(value: Value) {
    this.value = value
    this.changes.emit()
  }
}

export const useHeld = <Value>({ listen, get }: Held<Value>) => useSyncExternalStore(listen, get)
