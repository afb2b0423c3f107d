// `npm start`: installs what is missing, builds what changed, starts the local servers, prints the address.
import { spawn } from 'node:child_process'
import { buildWeb } from './lib/buildWeb.mjs'
import { installPackages } from './lib/install.mjs'
import { root } from './lib/run.mjs'

await installPackages()
await buildWeb('build/web')

const server = spawn(
  process.execPath,
  ['--import', 'tsx', 'server/main.ts', '--app', 'build/web', '--data', '.data', ...process.argv.slice(2)],
  { cwd: root, stdio: 'inherit' },
)
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => server.kill(signal))
server.on('exit', code => process.exit(code ?? 0))
