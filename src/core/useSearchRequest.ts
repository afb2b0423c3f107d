import { useEffect, useState } from 'react'
import { foundRows } from '@/api/http/bodies'
import { httpClient } from '@/api/http/httpClient'
import { latestRequest } from '@/api/http/latestRequest'
import type { TextKey } from '@/i18n/i18n'
import { connectionProblem } from '@/loading/connection'
import { useTypedSearch } from './useTypedSearch'

interface SearchOptions<Data> {
  url: string
  timeout?: number // ms
  /** The most rows to ask for. */
  limit?: number
  locale?: string
  token?: string
  /** Takes what is to be shown out of a body that is more than a list. What it throws makes the search a failed one. */
  extractData?(body: any): Data
}

interface Found<Data> {
  data?: Data
  /** The text for which `data` was found. */
  query?: string
  /** Why the last search got no answer. */
  problem?: TextKey
}

const TYPING_PAUSE = 350 // ms

const isWorthSearching = (text: string) => text.split(/\s+/).some(word => word.length > 1)

/** Searches on the server while the user types. What was found stays until the next answer. */
export function useSearchRequest<Data>({
  url,
  timeout = 15_000,
  limit = 10,
  locale,
  token,
  extractData,
}: SearchOptions<Data>) {
  const [found, setFound] = useState<Found<Data>>({})
  const [isRequesting, setRequesting] = useState(false)
  const [latest] = useState(latestRequest)
  useEffect(() => latest.cancel, [latest])

  async function find(text: string, isNewest: () => boolean) {
    latest.cancel()
    setRequesting(isWorthSearching(text))
    if (!text) setFound({})
    if (!isWorthSearching(text)) return
    const params = { q: text, limit, token, locale, isMobile: true }
    try {
      const answer = await latest(signal => httpClient.get(url, { params, timeout, signal }), timeout)
      const data = extractData ? extractData(answer.data) : (foundRows(answer) as Data)
      if (isNewest()) setFound({ data, query: text })
    } catch {
      const problem = isNewest() ? await connectionProblem() : undefined
      if (isNewest()) setFound(shown => ({ ...shown, problem }))
    }
    if (isNewest()) setRequesting(false)
  }

  const { search, stop } = useTypedSearch(find, TYPING_PAUSE)
  function reset() {
    stop()
    latest.cancel()
    setRequesting(false)
    setFound({})
  }
  return { ...found, isRequesting, search, reset }
}
