import { useEffect, useRef } from 'react'

/** Like useEffect, but silent at the first draw. The action's result is not taken as a clean-up. */
export function useDidMountEffect(action: () => unknown, watched: readonly unknown[]) {
  const mounted = useRef(false)

  useEffect(() => {
    if (mounted.current) action()
    mounted.current = true
    // biome-ignore lint/correctness/useExhaustiveDependencies: the caller lists what it watches.
  }, watched)
}
