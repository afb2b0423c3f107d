import { outlines } from './outlines'

/** A picture of the map. Browsers show its SVG, phones the bitmap that was made of it. */
export interface Drawing {
  file: string // name of the bitmap
  width: number
  height: number
  svg: () => string
}

/** Parts of an aircraft seen from above, the lowest first. Coordinates are tenths of a point. */
export type Layer = [tone: Tone, path: string]
type Tone = 'engine' | 'wing' | 'body' | 'line' | 'blade' | 'disc'

interface Look {
  selected: boolean
  large: boolean
  airborne: boolean
}

const LARGE = { side: 44, scale: 0.1 }
const SMALL = { side: 24, scale: 0.054 }
const CAR = 0.7 // ground vehicles stand among jets, and should look it

const PALETTES = {
  flying: { body: '#ffdf7e', wing: '#ffc222', engine: '#c78800', line: '#7d5600', edge: '#2e2409' },
  parked: { body: '#fbf8ee', wing: '#e2dcc8', engine: '#a59d86', line: '#6f6853', edge: '#37342a' },
  selected: { body: '#ff5a3c', wing: '#e3210b', engine: '#8f1200', line: '#5c0b00', edge: '#ffffff' },
}

/** An aircraft that flies north. All headings share it, so its shadow lies evenly around it. */
export function drawAircraft(type: string, look: Look): Drawing {
  const { side } = look.large ? LARGE : SMALL
  return {
    file: `${type}/${look.selected ? 'hl_' : ''}${look.airborne ? 'of' : 'og'}_00-${look.large ? '' : 's'}`,
    width: side,
    height: side,
    svg: () => aircraftSvg(outlines[type]!, look, type === 'CAR' ? CAR : 1),
  }
}

function aircraftSvg(layers: Layer[], { selected, large, airborne }: Look, size: number) {
  const palette = PALETTES[selected ? 'selected' : airborne ? 'flying' : 'parked']
  const { side, scale: full } = large ? LARGE : SMALL
  const scale = full * size
  const line = (path: string, colour: string, points: number, opacity = 1) =>
    `<path d="${path}" fill="none" stroke="${colour}" stroke-width="${(points / scale).toFixed(1)}" stroke-opacity="${opacity}"/>`

  const silhouette = layers
    .filter(([tone]) => tone === 'engine' || tone === 'wing' || tone === 'body')
    .map(([, path]) => path)
    .join('')
  const shadow =
    '<filter id="soft" x="-50%" y="-50%" width="200%" height="200%"><feGaussianBlur stdDeviation="12"/></filter>' +
    `<path d="${silhouette}" stroke="#000" stroke-width="14" opacity=".7" filter="url(#soft)"/>`
  const parts = layers.map(([tone, path]) => {
    if (tone === 'line') return line(path, palette.line, 0.7)
    if (tone === 'blade') return line(path, palette.edge, 1.3, 0.75) + line(path, palette.body, 0.45)
    if (tone === 'disc')
      return `<path d="${path}" fill="${palette.body}" fill-opacity=".25"/>${line(path, palette.edge, 0.6, 0.45)}`
    return `<path d="${path}" fill="${palette[tone]}"/>${line(path, palette.line, 0.4, 0.5)}`
  })
  return [
    `<svg xmlns="http://www.w3.org/2000/svg" width="${side}" height="${side}" viewBox="${-side / 2} ${-side / 2} ${side} ${side}">`,
    `<g transform="scale(${scale})" stroke-linejoin="round" stroke-linecap="round">`,
    airborne ? shadow : '',
    line(silhouette, palette.edge, 1.5),
    ...parts,
    '</g></svg>',
  ].join('')
}
