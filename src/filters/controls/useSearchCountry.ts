import { useState } from 'react'
import { type CountryEntry, getCountriesTrie } from '@/api/reference/countries'
import { useTypedSearch } from '@/core/useTypedSearch'

const TYPING_PAUSE = 350 // ms

/** Finds countries on the device while the user types. Without a text there is no list at all. */
export function useSearchCountry() {
  const [data, setData] = useState<CountryEntry[]>()

  async function find(text: string, isNewest: () => boolean) {
    if (!text) return setData(undefined)
    const found = text.length < 2 ? [] : (await getCountriesTrie()).search(text)
    if (isNewest()) setData(found)
  }

  const { search, stop } = useTypedSearch(find, TYPING_PAUSE)
  function reset() {
    stop()
    setData(undefined)
  }
  return { data, search, reset }
}
