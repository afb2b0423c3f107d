import { spawn } from 'node:child_process'
import { root } from './run.mjs'

/** Starts the local servers with their switches for tests, and answers once they do. */
export async function startTestServer(port, folder, ...more) {
  const args = ['--port', String(port), '--app', folder, '--test', ...more]
  const server = spawn(process.execPath, ['--import', 'tsx', 'server/main.ts', ...args], {
    cwd: root,
    stdio: 'ignore',
  })
  for (;;) {
    if (server.exitCode !== null) throw new Error('The local servers did not start.')
    const answer = await fetch(`http://127.0.0.1:${port}/__platform/settings`).catch(() => undefined)
    if (answer?.ok) return server
    await new Promise(resolve => setTimeout(resolve, 100))
  }
}
