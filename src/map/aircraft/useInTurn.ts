import { useEffect, useMemo, useState } from 'react'

const AT_ONCE = 100 // aircraft that a phone draws anew without a pause that is felt

/**
 * Hands a new value to some groups after the others, as many at a time as hold a hundred aircraft. React's own way to
 * put work off would begin again with each step of a gliding aircraft, and never end.
 */
export function useInTurn<Value>(value: Value, groups: number, aircraft: number) {
  const [values, setValues] = useState(() => new Array<Value>(groups).fill(value))
  const everywhere = useMemo(() => new Array<Value>(groups).fill(value), [value, groups])
  const isQuick = aircraft <= AT_ONCE
  useEffect(() => {
    if (isQuick) setValues(everywhere)
    if (isQuick || values.every(one => one === value)) return
    const timer = setTimeout(() => {
      let left = Math.ceil((groups * AT_ONCE) / aircraft)
      setValues(values.map(one => (one !== value && left-- > 0 ? value : one)))
    })
    return () => clearTimeout(timer)
  }, [values, value, everywhere, groups, aircraft, isQuick])
  return isQuick ? everywhere : values
}
