import { createHash } from 'node:crypto'

/** The name with a hash of the content: servers let browsers keep such a file for good. */
export function lastingName(name, content) {
  const hash = createHash('sha256').update(content).digest('hex')
  return name.replace(/\.\w+$/, `-${hash.slice(0, 16)}$&`)
}
