// `npm run dev`: the local servers beside Expo's development server, which reloads the app as you edit. With `--host`
// phones in the same network reach them, too.
import { spawn } from 'node:child_process'
import { networkInterfaces } from 'node:os'
import { installPackages } from './lib/install.mjs'
import { needPort } from './lib/ready.mjs'
import { root } from './lib/run.mjs'

const pages = 8081
for (const port of [8090, pages]) await needPort(port, 'End what runs there.')
await installPackages()

const isOpen = process.argv.includes('--host')
const flags = process.argv.slice(2).filter(flag => flag !== '--host')
const inNetwork = Object.values(networkInterfaces())
  .flat()
  .find(({ family, internal }) => family === 'IPv4' && !internal)
const host = (isOpen && inNetwork?.address) || 'localhost'

// The pages do not come from the servers here, so they are told where these are.
const env = { EXPO_PUBLIC_SITE: `http://${host}:8090`, ...process.env }
const start = args => spawn(process.execPath, args, { cwd: root, env, stdio: 'inherit' })
const server = ['--watch', '--import', 'tsx', 'server/main.ts', '--data', '.data']
const children = [
  start(isOpen ? [...server, '--host'] : server),
  start(['node_modules/expo/bin/cli', 'start', '--web', '--port', String(pages), ...flags]),
]
const stop = () => {
  for (const child of children) child.kill()
}
for (const child of children) child.on('exit', stop)
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, stop)
