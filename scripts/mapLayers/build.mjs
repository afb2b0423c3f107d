// `node scripts/mapLayers/build.mjs`: draws the pictures by which users choose the look of the map.
import { join } from 'node:path'
import { openBrowser } from '../lib/openBrowser.mjs'
import { root } from '../lib/run.mjs'
import { servePage } from '../lib/servePage.mjs'

const files = {
  standard: 'terrain',
  terrain: 'real_terrain',
  dark: 'dark',
  hybrid: 'hybrid',
  satellite: 'satellite',
}
const SIZE = 96 // points; the app shows them at half of that

const { server, address } = await servePage('scripts/mapLayers/page.tsx')
const browser = await openBrowser()
const page = await browser.newPage({ viewport: { width: SIZE, height: SIZE }, deviceScaleFactor: 2 })
const save = name =>
  page.screenshot({ path: join(root, 'src/assets/map-styles', `${name}.jpg`), type: 'jpeg', quality: 85 })

const pictures = {}
for (const [layer, name] of Object.entries(files)) {
  await page.goto(`${address}?layer=${layer}`)
  await page.waitForFunction('globalThis.probe?.baseDraws() > 0')
  await page.waitForTimeout(2000)
  await page.addStyleTag({ content: '[dir] { display: none }' })
  pictures[layer] = (await save(name)).toString('base64')
}

// The automatic look is light by day and dark by night.
const half = (layer, shape) =>
  `<img src="data:image/jpeg;base64,${pictures[layer]}" width="${SIZE}" style="position:absolute;clip-path:polygon(${shape})">`
await page.setContent(
  `<body style="margin:0">${half('standard', '0 0, 100% 0, 0 100%')}${half('dark', '100% 0, 100% 100%, 0 100%')}`,
)
await page.waitForTimeout(200)
await save('auto')
await browser.close()
server.close()
