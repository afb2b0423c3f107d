import type { ComponentType } from 'react'
import { lazyCode } from '@/loading/lazyCode'
import { useLoading } from '@/loading/useLoading'

const pending: (() => Promise<unknown>)[] = []

/**
 * A part of a screen whose code is no part of the first download: it comes once the map stands, or when the part is
 * first drawn. Until then its place is empty. What few users see comes only when it is drawn.
 */
export function lazyPart<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  { isRare = false } = {},
): ComponentType<Props> {
  const { fetch, get } = lazyCode(load)
  if (!isRare) pending.push(fetch)

  // biome-ignore lint/correctness/noComponentHookFactories: made once for each part.
  return function LazyPart(props) {
    useLoading(fetch, !get())
    const Part = get()
    return Part ? <Part {...props} /> : null
  }
}

const PAUSE = 2000 // ms, in which the map has the line for its own pictures

/**
 * Fetches the code of all such parts, one after the other, and of those that they hold themselves. What does not arrive
 * is asked for when it is drawn.
 */
export async function loadParts() {
  await new Promise<void>(resolve => setTimeout(resolve, PAUSE))
  for (let fetch = pending.shift(); fetch; fetch = pending.shift()) await fetch().catch(() => undefined)
}
