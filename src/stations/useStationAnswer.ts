import { useEffect, useState } from 'react'
import type { TextKey } from '@/i18n/i18n'
import { connectionProblem } from '@/loading/connection'

interface State<Answer> {
  serial?: string
  answer?: Answer
  /** Why there is no answer, or no newer one. */
  problem?: TextKey
}

/** What the server tells of a station, asked again after each period if one is given. Never of the station before. */
export function useStationAnswer<Answer>(
  serial: string | undefined,
  ask: (serial: string) => Promise<Answer>,
  period?: number, // milliseconds
): Omit<State<Answer>, 'serial'> & { reload(): void } {
  const [state, setState] = useState<State<Answer>>({})
  const [attempt, setAttempt] = useState(0)

  // biome-ignore lint/correctness/useExhaustiveDependencies: each attempt asks again.
  useEffect(() => {
    if (!serial) return
    let isWanted = true
    async function load(sn: string) {
      const news = await ask(sn).then(
        answer => ({ answer, problem: undefined }),
        async () => ({ problem: await connectionProblem() }),
      )
      if (isWanted) setState(old => ({ ...(old.serial === sn && old), serial: sn, ...news }))
    }
    load(serial)
    const timer = period && setInterval(load, period, serial)
    return () => {
      isWanted = false
      clearInterval(timer)
    }
  }, [serial, ask, period, attempt])

  function reload() {
    setState({})
    setAttempt(attempt + 1)
  }
  return { ...(state.serial === serial && state), reload }
}
