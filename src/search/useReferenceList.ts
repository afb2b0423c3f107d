import { useEffect, useState } from 'react'
import type { TextKey } from '@/i18n/i18n'
import { connectionProblem } from '@/loading/connection'

interface Loaded<Entry> {
  list?: Entry[]
  /** Why there is no list. */
  problem?: TextKey
}

/** One of the lists that the device keeps, which it may have to ask the server for. */
export function useReferenceList<Entry>(load: () => Promise<Entry[]>) {
  const [loaded, setLoaded] = useState<Loaded<Entry>>({})
  const [attempt, setAttempt] = useState(0)

  // biome-ignore lint/correctness/useExhaustiveDependencies: each attempt loads anew.
  useEffect(() => {
    let isShown = true
    const show = (next: Loaded<Entry>) => isShown && setLoaded(next)
    load().then(
      list => show({ list }),
      async () => show({ problem: await connectionProblem() }),
    )
    return () => {
      isShown = false
    }
  }, [load, attempt])

  function retry() {
    setLoaded({})
    setAttempt(attempt + 1)
  }
  return { ...loaded, retry }
}
