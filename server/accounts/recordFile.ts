import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs'
import { dirname } from 'node:path'

/** One JSON record in a file. */
export function readRecord<T>(file: string): T | undefined {
  if (!existsSync(file)) return undefined
  try {
    return JSON.parse(readFileSync(file, 'utf8'))
  } catch (problem) {
    // Starting afresh would overwrite what can still be rescued by hand.
    throw new Error(`${file} is damaged. Mend it, or move it away to start afresh.`, { cause: problem })
  }
}

/** The file holds either the old or the new record, even when the program is killed meanwhile. */
export function writeRecord(file: string, value: unknown) {
  mkdirSync(dirname(file), { recursive: true })
  const draft = `${file}.new`
  writeFileSync(draft, JSON.stringify(value), { flush: true, mode: 0o600 })
  renameSync(draft, file)
}
