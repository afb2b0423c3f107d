import { useEffect, useEffectEvent, useState } from 'react'
import { foundRows } from '@/api/http/bodies'
import { isCancelled } from '@/api/http/errors'
import { httpClient } from '@/api/http/httpClient'
import { latestRequest } from '@/api/http/latestRequest'
import { useTypedSearch } from '@/core/useTypedSearch'
import type { TextKey } from '@/i18n/i18n'
import { connectionProblem } from '@/loading/connection'

export interface PickerSource<Row> {
  /** Searches on the server. */
  url?: string
  locale?: string
  token?: string
  /** Narrow the search on the server. With them it finds something even for an empty text. */
  sharedParams?: { origin?: string; destination?: string }
  /** The fewest letters to search for. */
  lengthSearch?: number
  /** Searches on the device, before the server answers. */
  staticTrie?: { search(text: string): Row[] }
  /** Whether the server found what the device has too. */
  filterDuplicates?(local: Row, remote: Row): boolean
  searchVariantsConfig?: {
    /** Searches for the other text only when the typed one finds nothing. */
    onlyWhenEmpty: boolean
    makeVariant(text: string): string | false
  }
}

interface Found<Row> {
  /** Nothing before a search. */
  list?: Row[]
  loading: boolean
  error?: TextKey
}

const TYPING_PAUSE = 350 // ms
const TIMEOUT = 15_000

// Shared by all pickers: only the newest search is answered.
const latest = latestRequest()

/** The text of a picker's search field and what it finds, on the device and on the server. */
export function usePickerSearch<Row>(source: PickerSource<Row>) {
  const { url, sharedParams, lengthSearch = 0 } = source
  const [text, setText] = useState('')
  const [found, setFound] = useState<Found<Row>>({ loading: false })

  async function askServer(q: string): Promise<Row[]> {
    const { locale, token } = source
    const params = { q, limit: 10, token, locale, isMobile: true, ...sharedParams }
    return foundRows(
      await latest(signal => httpClient.get(url!, { params, signal, timeout: TIMEOUT }), TIMEOUT),
    )
  }

  async function find(typed: string, isNewest: () => boolean) {
    const show = (next: Found<Row>) => isNewest() && setFound(next)

    const { staticTrie, filterDuplicates = () => false, searchVariantsConfig } = source
    const variant = searchVariantsConfig?.makeVariant(typed) || typed
    const q = searchVariantsConfig?.onlyWhenEmpty === false ? variant : typed
    if (q.length < lengthSearch || (!q && !sharedParams)) return show({ loading: false })

    const findLocal = (words: string) => staticTrie?.search(words) ?? []
    const local = findLocal(q).length ? findLocal(q) : findLocal(variant)
    if (staticTrie || !url) show({ list: local, loading: !!url })
    if (!url) return
    try {
      const answer = await askServer(q)
      const remote = answer.length || variant === q ? answer : await askServer(variant)
      const added = remote.filter(row => !local.some(known => filterDuplicates(known, row)))
      show({ list: [...local, ...added], loading: false })
    } catch (problem) {
      if (local.length || isCancelled(problem)) return show({ list: local, loading: false })
      show({ loading: false, error: await connectionProblem() })
    }
  }

  const { search, stop } = useTypedSearch(find, TYPING_PAUSE)

  function edit(next: string) {
    stop()
    setText(next)
    const isSearched = next !== '' && next.length >= lengthSearch
    setFound({ loading: isSearched })
    if (isSearched) search(next)
  }

  /** Empties the field. What was found for the shared parameters alone may stay. */
  function clear(keepsList = false) {
    stop()
    setText('')
    setFound(({ list }) => ({ list: keepsList ? list : undefined, loading: false }))
  }

  function searchAll(typed = '') {
    setFound(({ list }) => ({ list, loading: true }))
    search(typed, 0)
  }

  const { origin, destination } = sharedParams ?? {}
  const searchRoute = useEffectEvent(() => searchAll(text))
  useEffect(() => {
    if (origin || destination) searchRoute()
  }, [origin, destination])

  const clearError = () => setFound(({ error, ...rest }) => rest)
  return { text, edit, clear, clearError, searchAll, ...found }
}
