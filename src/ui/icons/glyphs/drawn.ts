/*
 * Holds hand-drawn shapes as data for `glyph`: plain strings are filled outlines, objects from
 * `line` are strokes. Aeroplanes are computed from one half outline, so each icon only picks a
 * centre, a radius and a heading. Short numbers are assembled from strokes of unit height, which
 * `place` moves and scales to the grid.
 */
import type { Shape } from '@/ui/icons/glyph'

// Drawings that the icon library lacks, on its grid of 256 and in its line width.

/** Right half of an aeroplane that flies north, from the nose to the tail; 1 is half its length. */
const HALF_AEROPLANE = [
  [0, -1],
  [0.13, -0.78],
  [0.13, -0.3],
  [0.96, 0.3],
  [0.96, 0.5],
  [0.13, 0.24],
  [0.1, 0.62],
  [0.38, 0.84],
  [0.38, 1],
  [0, 0.9],
] as const

/**
 * Mirrors the half outline and walks it back from tail to nose, which closes the shape in one
 * round. Heading is in degrees clockwise from north, as y grows downwards. For (164, 128, 88, 45)
 * the nose (0, -1) lands at 226,66.
 */
function aeroplane(x: number, y: number, radius: number, heading: number) {
  const turn = (heading * Math.PI) / 180
  const outline = [...HALF_AEROPLANE, ...HALF_AEROPLANE.map(([dx, dy]) => [-dx, dy] as const).reverse()]
  const points = outline.map(([dx, dy]) => [
    Math.round(x + radius * (dx * Math.cos(turn) - dy * Math.sin(turn))),
    Math.round(y + radius * (dx * Math.sin(turn) + dy * Math.cos(turn))),
  ])
  // Each point is a pair that turns into `x,y` when joined, so `flight` begins with
  // `M128,20L142,44`.
  return `M${points.join('L')}Z`
}

/**
 * Without a width the field stays undefined, and `Glyph` falls back to a stroke of 16.
 */
const line = (path: string, width?: number): Shape => ({ line: path, width })

export const airline: Shape[] = [line('M24 200H208L232 48H176L96 152H56ZM148 84H226M112 132H219')]

export const airportNext: Shape[] = [
  line('M92 44a48 48 0 0 0 0 72M164 44a48 48 0 0 1 0 72M60 20a88 88 0 0 0 0 120M196 20a88 88 0 0 1 0 120'),
  line('M104 168L56 232M152 168L200 232'),
  'M128 64a16 16 0 1 1 0 32a16 16 0 0 1 0-32Z',
]

export const arrowLeftBold: Shape = line('M203 128H56M124 57L53 128L124 199', 21)

export const augmentedReality: Shape[] = [
  line('M80 24H176a16 16 0 0 1 16 16V216a16 16 0 0 1-16 16H80a16 16 0 0 1-16-16V40a16 16 0 0 1 16-16Z'),
  aeroplane(128, 124, 44, 45),
]

export const fleet: Shape[] = [
  aeroplane(128, 72, 52, 0),
  aeroplane(66, 180, 52, 0),
  aeroplane(190, 180, 52, 0),
]

export const fleetTracker: Shape[] = [line('M24 72H112M24 128H80M24 184H64'), aeroplane(164, 128, 88, 45)]

export const closeBold: Shape = line('M62 62L194 194M194 62L62 194', 21)

/** Heads upwards. */
export const flight: Shape = aeroplane(128, 128, 108, 0)

export const followAircraft: Shape[] = [
  line(
    'M88 32H48a16 16 0 0 0-16 16V88M168 32H208a16 16 0 0 1 16 16V88M88 224H48a16 16 0 0 1-16-16V168M168 224H208a16 16 0 0 0 16-16V168',
  ),
  aeroplane(128, 128, 64, 45),
]

/**
 * The lens is a circle of radius 84 around 116,116. The aeroplane shares that centre, and the
 * handle starts on the rim at 175,175, so moving the lens means moving all three.
 */
export const noResultsFound: Shape[] = [
  line('M116 32a84 84 0 1 1 0 168a84 84 0 0 1 0-168ZM175 175L224 224'),
  aeroplane(116, 116, 52, 45),
]

export const noSearchResults: Shape[] = [
  line('M116 32a84 84 0 1 1 0 168a84 84 0 0 1 0-168ZM175 175L224 224M92 92L140 140M140 92L92 140'),
]

export const notificationsEdit: Shape[] = [
  line('M136 32a72 72 0 0 0-80 72c0 36-8 56-18 72a8 8 0 0 0 7 12H128M96 188a32 32 0 0 0 40 28'),
  line('M160 176L216 120a14 14 0 0 0-24-24L136 152L132 180Z'),
]

export const playbackAlt: Shape[] = [
  line('M79 99H31V51M31 99L62 68a92 92 0 1 1 0 130'),
  'M112 92a8 8 0 0 1 12-7l56 36a8 8 0 0 1 0 14l-56 36a8 8 0 0 1-12-7Z',
]

export const radar: Shape[] = [
  line('M218 98A96 96 0 1 1 158 37M176 122A48 48 0 1 1 134 80M128 128L200 40'),
  'M128 112a16 16 0 1 1 0 32a16 16 0 0 1 0-32Z',
]

export const stationDevice: Shape[] = [
  line(
    'M40 144H216a16 16 0 0 1 16 16V208a16 16 0 0 1-16 16H40a16 16 0 0 1-16-16V160a16 16 0 0 1 16-16ZM184 144V72M64 184H112',
  ),
  line('M152 72a40 40 0 0 1 12-28M216 72a40 40 0 0 0-12-28'),
  'M184 172a12 12 0 1 1 0 24a12 12 0 0 1 0-24Z',
]

// Strokes of the figures, 1 high.
const FIGURES: Record<string, { width: number; strokes: string }> = {
  '0': { width: 0.56, strokes: 'M0 .28Q0 0 .28 0T.56 .28V.72Q.56 1 .28 1T0 .72Z' },
  '1': { width: 0.26, strokes: 'M0 .2L.26 0V1' },
  '2': { width: 0.54, strokes: 'M0 .27Q0 0 .27 0T.54 .27Q.54 .44 .38 .6L0 1H.54' },
  '5': { width: 0.54, strokes: 'M.5 0H.08L.03 .46Q.12 .37 .27 .37Q.54 .37 .54 .69T.26 1Q.08 1 0 .85' },
  '7': { width: 0.52, strokes: 'M0 0H.52L.2 1' },
  '×': { width: 0.4, strokes: 'M0 .6L.4 1M.4 .6L0 1' },
}

/** A short number, such as "25×", in the middle of the icon. */
export function figures(text: string): Shape {
  // Four signs need the smaller height: `100×` is 2.8 heights wide, which makes 235 at 84 but 291
  // at 104, more than the grid of 256.
  const height = text.length > 3 ? 84 : 104
  const gap = 0.34
  // Each sign must be a key of `FIGURES`; for another one the lookup gives undefined and reading
  // its width throws.
  const signs = [...text].map(sign => FIGURES[sign]!)
  // Starting at minus one gap cancels the gap counted after the last sign. `25×` comes to 2.16
  // heights, or 224.64 at 104, so `x` starts at 15.68.
  const width = signs.reduce((sum, sign) => sum + sign.width + gap, -gap)
  let x = 128 - (width * height) / 2
  const path = signs.map(sign => {
    const left = x
    x += (sign.width + gap) * height
    return place(sign.strokes, left, 128 - height / 2, height)
  })
  return line(path.join(''), 18)
}

/** Moves and sizes a path of absolute commands. */
function place(path: string, x: number, y: number, size: number) {
  // Takes a command letter with its numbers at a time. Only upper-case letters are matched, and
  // relative commands would be wrong here anyway, since the offset is added to every point.
  return path.replace(/([A-Z])([^A-Z]*)/g, (_, command: string, numbers: string) => {
    // `Z` has no numbers: without the filter its empty string would become a 0. The filter runs on
    // strings, so a real `0` stays.
    const values = numbers.trim().split(/\s+/).filter(Boolean).map(Number)
    const placed = values.map((value, index) => {
      // `V` carries only y and `H` only x; in the other commands x and y alternate. In `25×` the
      // first sign's `M0 .27` becomes `M16 104` and its `H.54` becomes `H72`.
      const vertical = command === 'V' || (command !== 'H' && index % 2 === 1)
      return Math.round((vertical ? y : x) + value * size)
    })
    return command + placed.join(' ')
  })
}
