// `npm start`: installs what is missing, builds what changed, starts the local servers, prints the address.

import { spawn } from 'node:child_process'
import { buildWeb } from './lib/buildWeb.mjs'
import { installPackages } from './lib/install.mjs'
import { needPort } from './lib/ready.mjs'
import { root } from './lib/run.mjs'

const args = process.argv.slice(2)
const [, port = '8090'] = /--port[ =](\S+)/.exec(args.join(' ')) ?? []
await needPort(port, 'Choose another one, as in: npm start -- --port 8091')

await installPackages()
await buildWeb('build/web')

const server = spawn(
  process.execPath,
  ['--import', 'tsx', 'server/main.ts', '--app', 'build/web', '--data', '.data', ...args],
  { cwd: root, stdio: 'inherit' },
)
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => server.kill(signal))
server.on('exit', code => process.exit(code ?? 0))
