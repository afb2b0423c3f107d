import { useEffect, useRef, useState } from 'react'
import { type CountryEntry, getCountriesTrie } from '@/api/reference/countries'

const TYPING_PAUSE = 350 // ms

/** Finds countries on the device while the user types. Without a text there is no list at all. */
export function useSearchCountry() {
  const [data, setData] = useState<CountryEntry[]>()
  const waiting = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(waiting.current), [])

  async function find(text: string) {
    if (!text) return setData(undefined)
    setData(text.length < 2 ? [] : (await getCountriesTrie()).search(text))
  }
  return {
    data,
    search(text: string) {
      clearTimeout(waiting.current)
      waiting.current = setTimeout(find, TYPING_PAUSE, text)
    },
    reset() {
      clearTimeout(waiting.current)
      setData(undefined)
    },
  }
}
