// Addresses come from servers: only those of the web may open.
export function isWebAddress(text: string) {
  try {
    return ['http:', 'https:'].includes(new URL(text).protocol)
  } catch {
    return false
  }
}
