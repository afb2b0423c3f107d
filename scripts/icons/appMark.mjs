// Draws the app's own icons: an aeroplane that is also the T of the name, over a radar scope.
// `node scripts/icons/appMark.mjs` after a change. Browsers show the outline that stands in public/index.html.
import { writeFileSync } from 'node:fs'
import { Resvg } from '@resvg/resvg-js'
import UPNG from 'upng-js'

const AEROPLANE =
  'M0-300L-320-117Q-344-103-344-75V-38Q-344-18-325-23L-72-92L-40 236C-38 258-22 272 0 272C22 272 38 258 40 236L72-92L325-23Q344-18 344-38V-75Q344-103 320-117Z'
const RIGHT_HALF = 'M0-300L320-117Q344-103 344-75V-38Q344-18 325-23L72-92L40 236C38 258 22 272 0 272Z'

const gradients = `<defs>
  <linearGradient id="ground" x1="0" y1="0" x2="1" y2="1">
    <stop offset="0" stop-color="#149a4b"/><stop offset=".55" stop-color="#0b6a35"/><stop offset="1" stop-color="#053a20"/>
  </linearGradient>
  <linearGradient id="sweep" gradientUnits="userSpaceOnUse" x1="-60" y1="-380" x2="370" y2="-40">
    <stop offset="0" stop-color="#a0da30" stop-opacity="0"/><stop offset="1" stop-color="#b4ec45"/>
  </linearGradient>
</defs>`
const scope = `
  <path d="M0 0V-430A430 430 0 0 1 430 0Z" fill="url(#sweep)" opacity=".85"/>
  <g fill="none" stroke="#fff" stroke-opacity=".18" stroke-width="18"><circle r="430"/><circle r="270"/></g>`
const aeroplane = `<path d="${AEROPLANE}" fill="#fff"/><path d="${RIGHT_HALF}" fill="#d3ead9"/>`
const ground = '<rect x="-512" y="-512" width="1024" height="1024" fill="url(#ground)"/>'

const pictures = {
  'assets/icon.png': [1024, ground + scope + aeroplane],
  'assets/adaptive-icon.png': [1024, `<g transform="scale(.8)">${aeroplane}</g>`],
  'assets/splash.png': [600, `<g transform="scale(1.4)">${aeroplane}</g>`],
  'assets/ic_notification.png': [96, `<path d="${AEROPLANE}" fill="#fff" transform="scale(1.3)"/>`],
  'src/assets/icons/logo.png': [300, `<circle r="512" fill="url(#ground)"/>${scope}${aeroplane}`, 200],
}

// The app loads the last one at its start: fewer colours make it four times smaller.
for (const [file, [side, content, colours = 0]] of Object.entries(pictures)) {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="-512 -512 1024 1024">${gradients}${content}</svg>`
  const drawn = UPNG.decode(new Resvg(svg, { fitTo: { mode: 'width', value: side } }).render().asPng())
  const png = UPNG.encode(UPNG.toRGBA8(drawn), side, side, colours)
  writeFileSync(new URL(`../../${file}`, import.meta.url), Buffer.from(png))
}
