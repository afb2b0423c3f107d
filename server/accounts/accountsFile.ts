import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs'
import { dirname } from 'node:path'
import type { Remembered } from './types'

/** Where a server keeps what its users create. */
export class AccountsFile {
  private readonly textAtStart?: string

  constructor(private readonly path: string) {
    if (!existsSync(path)) return
    this.textAtStart = readFileSync(path, 'utf8')
    try {
      if (!Array.isArray(this.atStart()!.accounts)) throw new Error('There are no accounts in it.')
    } catch (cause) {
      // Starting afresh would overwrite what can still be rescued by hand.
      throw new Error(`${path} is damaged. Mend it, or move it away to start afresh.`, { cause })
    }
  }

  /** `undefined` when there was no file yet. */
  atStart(): Remembered | undefined {
    return this.textAtStart === undefined ? undefined : JSON.parse(this.textAtStart)
  }

  /** The file holds either the old or the new record, even when the program is killed meanwhile. */
  write(record: Remembered) {
    mkdirSync(dirname(this.path), { recursive: true })
    const draft = `${this.path}.new`
    writeFileSync(draft, JSON.stringify(record), { flush: true, mode: 0o600 })
    renameSync(draft, this.path)
  }
}
