import { useEffect, useState } from 'react'
import { keepAsking, type News } from './keepAsking'

interface Loading<Answer> extends News<Answer> {
  /** Another try, now. Until it ends there is neither an answer nor a problem. */
  retry(): void
}

/**
 * Loads something for as long as the component is drawn: what did not arrive is asked for again by itself. Never gives
 * the answer for another subject; with `false` for a subject nothing is loaded.
 */
export function useLoading<Answer>(load: () => Promise<Answer>): Loading<Answer>
export function useLoading<Answer, Subject extends string | true>(
  load: (subject: Subject) => Promise<Answer>,
  subject: Subject | false,
  period?: number, // ms, after which a newer answer is asked for
): Loading<Answer>
export function useLoading<Answer>(
  load: (subject: any) => Promise<Answer>,
  subject: string | boolean = true,
  period?: number,
): Loading<Answer> {
  const [known, setKnown] = useState<News<Answer> & { subject?: string | boolean }>({})
  const [attempt, setAttempt] = useState(0)
  const { answer, problem } = known.subject === subject ? known : ({} as News<Answer>)
  const isWanted = !!subject && (answer === undefined || !!period)

  // biome-ignore lint/correctness/useExhaustiveDependencies: the subject tells what is loaded; each attempt asks anew.
  useEffect(() => {
    if (!isWanted) return
    return keepAsking(
      () => load(subject),
      news => setKnown(old => ({ ...(old.subject === subject && old), subject, ...news })),
      period,
    )
  }, [isWanted, subject, period, attempt])

  return {
    answer,
    problem,
    retry() {
      setKnown({})
      setAttempt(count => count + 1)
    },
  }
}
