import { createHash } from 'node:crypto'
import { once } from 'node:events'
import { realpathSync, rmSync } from 'node:fs'
import { connect, createServer } from 'node:net'
import { tmpdir } from 'node:os'
import { join } from 'node:path'

/**
 * Takes a folder for this program alone, and returns what gives it back; `undefined` = another program has it. It
 * is free again however the program ends, since the system then closes the socket that stands for it.
 */
export async function onlyUser(folder: string): Promise<(() => void) | undefined> {
  const name = `tovren-${createHash('sha256').update(realpathSync(folder)).digest('hex').slice(0, 16)}`
  const socket = process.platform === 'win32' ? `\\\\.\\pipe\\${name}` : join(tmpdir(), name)
  if (await answers(socket)) return undefined
  rmSync(socket, { force: true })
  const server = createServer(other => other.destroy()).unref()
  server.listen(socket)
  await once(server, 'listening')
  return () => void server.close()
}

async function answers(socket: string) {
  const line = connect(socket)
  try {
    await once(line, 'connect')
    return true
  } catch {
    return false
  } finally {
    line.destroy()
  }
}
