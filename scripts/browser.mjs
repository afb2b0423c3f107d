// `npm run browser`: builds what has changed and runs the browser tests. Arguments go on to Playwright.
import { buildWeb } from './lib/buildWeb.mjs'
import { run } from './lib/run.mjs'

await buildWeb('build/web-test', { EXPO_PUBLIC_TEST_HOOK: '1' })
process.exit((await run('npx', ['playwright', 'test', ...process.argv.slice(2)])).code)
