// `npm run dev`: the local servers beside Expo's development server, which reloads the app as you edit.
import { spawn } from 'node:child_process'
import { installPackages } from './lib/install.mjs'
import { root } from './lib/run.mjs'

await installPackages()

const start = (command, args) => spawn(command, args, { cwd: root, stdio: 'inherit' })
const children = [
  start(process.execPath, ['--watch', '--import', 'tsx', 'server/main.ts', '--data', '.data']),
  start('npx', ['expo', 'start', '--web', '--port', '8081', ...process.argv.slice(2)]),
]
const stop = () => {
  for (const child of children) child.kill()
}
for (const child of children) child.on('exit', stop)
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, stop)
