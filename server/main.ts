import { join } from 'node:path'
import { parseArgs } from 'node:util'
import { startServer } from './startServer'

async function start() {
  const { values } = parseArgs({
    options: {
      port: { type: 'string', default: '8090' },
      app: { type: 'string' },
      data: { type: 'string' },
      seed: { type: 'string', default: '1' },
      now: { type: 'string' },
      rate: { type: 'string', default: '1' },
      test: { type: 'boolean' },
    },
  })
  const { settings } = await startServer({
    port: Number(values.port),
    app: values.app,
    accountsFile: values.data && join(values.data, 'accounts.json'),
    seed: Number(values.seed),
    now: values.now ? Date.parse(values.now) : undefined,
    rate: Number(values.rate),
    test: values.test,
  })
  console.log(`Tovren runs at ${settings.webApi}${values.app ? '/app/' : ''}`)
}

start().catch((problem: Error) => {
  console.error(`Tovren cannot start: ${problem.message}`)
  process.exit(1)
})

for (const signal of ['SIGINT', 'SIGTERM'] as const) process.on(signal, () => process.exit(0))
