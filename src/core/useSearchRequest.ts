import { type Dispatch, type SetStateAction, useEffect, useState } from 'react'
import { listOf } from '@/api/http/bodies'
import { httpClient } from '@/api/http/httpClient'
import { latestRequest } from '@/api/http/latestRequest'
import type { TextKey } from '@/i18n/i18n'
import { connectionProblem } from '@/loading/connection'

interface SearchOptions<Data> {
  url: string
  timeout?: number // ms
  /** The most rows to ask for. */
  limit?: number
  locale?: string
  token?: string
  /** Takes out of the answer's body what is to be shown. What it throws makes the search a failed one. */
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

function remoteSearch<Data>(
  { url, timeout = 15_000, limit = 10, locale, token, extractData }: SearchOptions<Data>,
  setFound: Dispatch<SetStateAction<Found<Data>>>,
  setRequesting: (isRequesting: boolean) => void,
) {
  const latest = latestRequest()
  let waiting: ReturnType<typeof setTimeout> | undefined
  let lastRequest = 0

  function stop() {
    lastRequest += 1
    clearTimeout(waiting)
    latest.cancel()
    setRequesting(false)
  }

  function reset() {
    stop()
    setFound({})
  }

  async function request(text: string) {
    if (!text) return reset()
    stop()
    if (!isWorthSearching(text)) return
    setRequesting(true)
    const number = lastRequest
    const isNewest = () => number === lastRequest
    const params = { q: text, limit, token, locale, isMobile: true }
    try {
      const { data } = await latest(signal => httpClient.get(url, { params, timeout, signal }), timeout)
      setFound({ data: extractData ? extractData(data) : (listOf({ data }) as Data), query: text })
    } catch {
      const problem = isNewest() ? await connectionProblem() : undefined
      if (isNewest()) setFound(shown => ({ ...shown, problem }))
    }
    if (isNewest()) setRequesting(false)
  }

  function search(text: string, immediate = false) {
    clearTimeout(waiting)
    if (immediate) request(text)
    else waiting = setTimeout(request, TYPING_PAUSE, text)
  }

  return { search, reset, stop }
}

/**
 * Searches on the server while the user types. What was found stays until the next answer. The options of the
 * first draw hold for good.
 */
export function useSearchRequest<Data>(options: SearchOptions<Data>) {
  const [found, setFound] = useState<Found<Data>>({})
  const [isRequesting, setRequesting] = useState(false)
  const [{ search, reset, stop }] = useState(() => remoteSearch(options, setFound, setRequesting))
  useEffect(() => stop, [stop])
  return { ...found, isRequesting, search, reset }
}
