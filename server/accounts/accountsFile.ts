import {
  accessSync,
  constants,
  existsSync,
  mkdirSync,
  readFileSync,
  renameSync,
  writeFileSync,
} from 'node:fs'
import { dirname } from 'node:path'
import { onlyUser } from './onlyUser'
import { readRemembered } from './readRemembered'
import type { Remembered } from './types'

/** Where a server keeps what its users create. */
export class AccountsFile {
  private readonly textAtStart?: string

  private constructor(private readonly path: string) {
    if (existsSync(path)) this.textAtStart = readFileSync(path, 'utf8')
  }

  /** Throws a sentence for the person at the keyboard when something would be lost later. */
  static async open(path: string): Promise<AccountsFile> {
    const folder = dirname(path)
    try {
      mkdirSync(folder, { recursive: true })
      accessSync(folder, constants.W_OK)
    } catch (cause) {
      throw new Error(`The folder ${folder} cannot be written.`, { cause })
    }
    const file = new AccountsFile(path)
    try {
      file.atStart()
    } catch (cause) {
      // Starting afresh would overwrite what can still be rescued by hand.
      const { message } = cause as Error
      throw new Error(`${path} is damaged: ${message} Mend it, or move it away to start afresh.`, { cause })
    }
    const release = await onlyUser(folder)
    if (!release)
      throw new Error(
        `Another server keeps its accounts in ${folder}. End it first, or give this one a folder with --data.`,
      )
    file.release = release
    return file
  }

  /** Lets the next server use the file. */
  release() {}

  /** `undefined` when there was no file yet. */
  atStart(): Remembered | undefined {
    return this.textAtStart === undefined ? undefined : readRemembered(this.textAtStart)
  }

  /** The file holds either the old or the new record, even when the program is killed meanwhile. */
  write(text: string) {
    const draft = `${this.path}.new`
    writeFileSync(draft, text, { flush: true, mode: 0o600 })
    renameSync(draft, this.path)
  }
}
