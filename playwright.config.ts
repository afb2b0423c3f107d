import { defineConfig, devices } from '@playwright/test'
import { findChromium } from './scripts/lib/findChromium.cjs'

const port = 8190
const address = `http://www.tovren.localhost:${port}`
/** Each run starts at this time, and so with the same traffic (see tests/support/test.ts). */
const moment = '2026-06-10T06:00:00Z'

// No browser calls home during a test; WebGL is drawn by the processor where there is no graphics card.
const args = [
  '--disable-background-networking',
  '--disable-component-update',
  '--disable-sync',
  '--disable-quic',
  '--no-first-run',
  '--use-angle=swiftshader',
  '--enable-unsafe-swiftshader',
]

export default defineConfig({
  testDir: 'tests',
  outputDir: 'test-results',
  timeout: 180_000, // on a busy machine the longest ones need more than a minute
  expect: { timeout: 20_000 }, // tests wait for what happens, however busy the machine is
  retries: process.env.CI ? 1 : 0,
  workers: 4,
  reporter: 'list',
  use: {
    baseURL: `${address}/app/`,
    launchOptions: { executablePath: findChromium(), args },
    trace: 'retain-on-failure',
  },
  projects: [
    {
      name: 'phone',
      use: { ...devices['Pixel 7'], viewport: { width: 390, height: 844 }, deviceScaleFactor: 2 },
    },
    {
      name: 'tablet',
      use: { viewport: { width: 1180, height: 820 }, deviceScaleFactor: 2, hasTouch: true },
    },
  ],
  webServer: {
    command: `node --import tsx server/main.ts --port ${port} --app build/web-test --now ${moment} --test`,
    url: `http://127.0.0.1:${port}/__platform/settings`,
    reuseExistingServer: false,
  },
})
