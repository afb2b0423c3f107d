import { useEffect, useState } from 'react'

/** What a picker searches on the device. Until it is there, and without it, the server alone is searched. */
export function useKnownList<Index>(load: () => Promise<Index>) {
  const [known, setKnown] = useState<Index>()
  useEffect(() => {
    const timer = setTimeout(() => load().then(setKnown, () => {}))
    return () => clearTimeout(timer)
  }, [load])
  return known
}
