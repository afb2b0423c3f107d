/*
 * Starts the local servers from the command line and prints the addresses where they can be
 * opened. Options arrive as texts or switches and are converted just before the start. Errors on
 * the way end in one handler that prints the message and exits with 1.
 */
import { networkInterfaces } from 'node:os'
import { join } from 'node:path'
import { parseArgs } from 'node:util'
import { startServer } from './startServer'

async function start() {
  // An unknown option makes parseArgs throw. As this happens inside the async function, the
  // handler below reports it like any other failed start.
  const { values } = parseArgs({
    options: {
      port: { type: 'string', default: '8090' },
      host: { type: 'boolean' },
      app: { type: 'string' },
      data: { type: 'string' },
      seed: { type: 'string', default: '1' },
      now: { type: 'string' },
      rate: { type: 'string', default: '1' },
      test: { type: 'boolean' },
    },
  })
  // Without a data folder there is no accounts file, and without now the start time is left
  // undefined.
  const { port, settings } = await startServer({
    port: Number(values.port),
    open: values.host,
    app: values.app,
    accountsFile: values.data && join(values.data, 'accounts.json'),
    seed: Number(values.seed),
    now: values.now ? Date.parse(values.now) : undefined,
    rate: Number(values.rate),
    test: values.test,
  })
  // The addresses below lead to the app, so without one a single line is enough.
  if (!values.app) return console.log(`The local servers run at http://localhost:${port}`)
  console.log(`Tovren runs at ${settings.webApi}/app/`)
  console.log(`  in Safari:  http://localhost:${port}/app/`)
  if (values.host)
    for (const address of networkAddresses()) console.log(`  on a phone: http://${address}:${port}/app/`)
}

/** Where other machines of the network find this one. */
const networkAddresses = () =>
  Object.values(networkInterfaces())
    .flatMap(found => found ?? [])
    .filter(({ family, internal }) => family === 'IPv4' && !internal)
    .map(({ address }) => address)

start().catch((problem: Error) => {
  console.error(`Tovren cannot start: ${problem.message}`)
  process.exit(1)
})

// Ending with 0 lets a script that started the servers see an interruption as a normal end.
for (const signal of ['SIGINT', 'SIGTERM'] as const) process.on(signal, () => process.exit(0))
