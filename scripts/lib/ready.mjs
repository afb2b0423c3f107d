// What would stop a command later is said in one sentence when it imports this, before it does anything.
import { accessSync, constants, existsSync } from 'node:fs'
import { createServer } from 'node:net'
import { join } from 'node:path'
import { fileURLToPath } from 'node:url'

export const root = fileURLToPath(new URL('../..', import.meta.url))

function refuse(reason) {
  console.error(`Tovren cannot start: ${reason}`)
  process.exit(1)
}

const oldest = '20.19.4'
const isOlder = process.versions.node.localeCompare(oldest, 'en', { numeric: true }) < 0
if (isOlder) refuse(`it needs Node.js ${oldest} or later, and this is ${process.versions.node}.`)

for (const name of ['.', 'node_modules', 'build', '.data']) {
  const folder = join(root, name)
  try {
    if (existsSync(folder)) accessSync(folder, constants.W_OK)
  } catch {
    refuse(`you may not write in ${folder}.`)
  }
}

/** Ends the command unless this port is free. `hint` says what to do then. */
export async function needPort(port, hint) {
  if (!(port > 0 && port < 65536)) refuse(`${port} is no port. ${hint}`)
  await new Promise(resolve => {
    const server = createServer()
    server.on('error', () => refuse(`port ${port} is taken. ${hint}`))
    server.listen(Number(port), '127.0.0.1', () => server.close(resolve))
  })
}
