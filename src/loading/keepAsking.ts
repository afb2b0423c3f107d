import type { TextKey } from '@/i18n/i18n'
import { lifecycle } from '@/platform/lifecycle'
import { network } from '@/platform/network'
import { connectionProblem, isOffline } from './connection'

export interface News<Answer> {
  answer?: Answer
  /** Why there is no answer, or no newer one. */
  problem?: TextKey
}

const FIRST_PAUSE = 5000 // ms
const LONGEST_PAUSE = 600_000
const PATIENCE = 60_000 // with a request that hangs

/**
 * Asks until there is an answer, or for a newer one after each period; the returned function ends it. After a failure
 * it asks ever more seldom, as the server may have too much to do, and at once when the network or the user comes back.
 * A hidden app does not ask.
 */
export function keepAsking<Answer>(
  ask: () => Promise<Answer>,
  tell: (news: News<Answer>) => void,
  period?: number, // ms
): () => void {
  let timer: ReturnType<typeof setTimeout>
  let pause = FIRST_PAUSE
  let problem: TextKey | undefined
  let isDue = false
  let isOver = false
  let newest = 0
  let answered = 0

  function wait(time?: number) {
    clearTimeout(timer)
    if (time) timer = setTimeout(next, time)
  }

  function next() {
    if (lifecycle.state() === 'active') send()
    else isDue = true
  }

  async function send() {
    newest += 1
    const number = newest
    problem = undefined
    isDue = false
    wait(PATIENCE)
    try {
      const answer = await ask()
      if (isOver || number < answered) return
      answered = number
      pause = FIRST_PAUSE
      problem = undefined // of a later try that failed sooner
      wait(period)
      tell({ answer, problem })
    } catch {
      const cause = await connectionProblem()
      if (isOver || number !== newest) return
      problem = cause
      wait(pause)
      pause = Math.min(pause * 2, period ?? LONGEST_PAUSE)
      tell({ problem })
    }
  }

  function comeBack() {
    pause = FIRST_PAUSE
    next()
  }
  const stopListening = [
    network.onChange(state => {
      if (problem === 'noInternetConnection' && !isOffline(state)) comeBack()
    }),
    lifecycle.onStateChange(state => {
      if (state === 'active' && (problem || isDue)) comeBack()
    }),
  ]
  send()

  return () => {
    isOver = true
    clearTimeout(timer)
    for (const stop of stopListening) stop()
  }
}
