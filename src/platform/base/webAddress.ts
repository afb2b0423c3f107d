import { record } from './recorder'

/** Addresses come from servers: only those of the web may open. */
export function isWebAddress(text: string) {
  try {
    return ['http:', 'https:'].includes(new URL(text).protocol)
  } catch {
    return false
  }
}

export async function openWebAddress(url: string, open: (url: string) => unknown) {
  const isAllowed = isWebAddress(url)
  record('link', isAllowed ? 'open' : 'refused', url)
  if (!isAllowed) throw new Error('Only web addresses open.')
  await open(url)
}
