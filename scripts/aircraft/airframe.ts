import type { Layer } from '../../src/ui/pictures/drawing'

// Measurements are in metres, y from the nose backwards, x from the middle line to the right.
interface Wing {
  at: number // leading edge on the middle line
  sweep: number // of the leading edge, degrees
  chord: number // on the middle line
  span: number // from the middle line to the tip
  tip: number // chord of the tip
  kink?: [x: number, chord: number] // where the trailing edge bends
  raked?: number // length of a tip that bends further back
}
interface Engine {
  x: number
  at: number // front of the nacelle
  length: number
  width: number
}
export interface Airframe {
  length: number
  width: number // of the fuselage
  nose?: number // length of the rounded front
  rear?: number // length of the tapering rear
  point?: number // how blunt the nose is, from 0 to 1
  end?: number // width of the rear end as a share of the fuselage
  wing: Wing
  tail: Wing
  engines?: Engine[]
  propellers?: { x: number; at: number; radius: number }[]
  dome?: { at: number; radius: number } // radar disc on the back
  fin?: [from: number, to: number] // top edge of the upright tail
  unmanned?: true // has no windscreen
  high?: ('wing' | 'tail')[] // what lies on the fuselage instead of under it
}
export type Point = [x: number, y: number]

type Size = (points: Point[]) => Point[]

const radians = (degrees: number) => (degrees * Math.PI) / 180
const mirrored = (points: Point[]): Point[] => points.map(([x, y]) => [-x, y])

const number = (value: number) => String(Math.round(value))
const pair = ([x, y]: Point) => `${number(x)} ${number(y)}`

/** A closed outline whose corners are rounded by `radius`. */
export function outline(points: Point[], radius: number): string {
  const steps = points.map((corner, index) => {
    const before = points.at(index - 1)!
    const after = points[(index + 1) % points.length]!
    return `${pair(towards(corner, before, radius))}Q${pair(corner)} ${pair(towards(corner, after, radius))}`
  })
  return `M${steps.join('L')}Z`
}

export const stroke = (points: Point[]) => `M${points.map(pair).join('L')}`

function towards(from: Point, to: Point, distance: number): Point {
  const length = Math.hypot(to[0] - from[0], to[1] - from[1])
  const share = Math.min(0.45, distance / length)
  return [from[0] + (to[0] - from[0]) * share, from[1] + (to[1] - from[1]) * share]
}

export function circle([x, y]: Point, radius: number): string {
  const [r, size] = [number(radius), number(2 * radius)]
  return `M${pair([x - radius, y])}a${r} ${r} 0 1 0 ${size} 0a${r} ${r} 0 1 0-${size} 0Z`
}

function halfWing(wing: Wing): Point[] {
  const slope = Math.tan(radians(wing.sweep))
  const edge = (x: number) => wing.at + slope * x
  const tipX = wing.span - (wing.raked ?? 0)
  const points: Point[] = [
    [0, wing.at],
    [tipX, edge(tipX)],
  ]
  if (wing.raked) {
    const back = edge(tipX) + Math.tan(radians(wing.sweep + 24)) * wing.raked
    points.push([wing.span, back], [wing.span, back + wing.tip * 0.35])
  }
  points.push([tipX, edge(tipX) + wing.tip])
  if (wing.kink) points.push([wing.kink[0], edge(wing.kink[0]) + wing.kink[1]])
  points.push([0, wing.at + wing.chord])
  return points
}

/** Both sides as one outline. */
export function whole(half: Point[]): Point[] {
  return [...half, ...mirrored(half.slice(1, -1)).reverse()]
}

function fuselage(frame: Airframe, size: Size): string {
  const { length, width, nose = width * 1.7, rear = length * 0.32, point = 0.5, end = 0.12 } = frame
  const half = width / 2
  const side = (sign: number): Point[] => [
    [0, 0],
    [half * point * sign, 0],
    [half * sign, nose * 0.4],
    [half * sign, nose],
    [half * sign, length - rear],
    [half * sign, length - rear * 0.55],
    [half * (end + 0.1) * sign, length - rear * 0.12],
    [half * end * sign, length],
  ]
  const [right, left] = [size(side(1)), size(side(-1)).reverse()]
  const curve = (...points: Point[]) => `C${points.map(pair).join(' ')}`
  return [
    `M${pair(right[0]!)}`,
    curve(right[1]!, right[2]!, right[3]!),
    `L${pair(right[4]!)}`,
    curve(right[5]!, right[6]!, right[7]!),
    `L${pair(left[0]!)}`,
    curve(left[1]!, left[2]!, left[3]!),
    `L${pair(left[4]!)}`,
    curve(left[5]!, left[6]!, left[7]!),
    'Z',
  ].join('')
}

const windscreen = ([middle, end]: Point[]) =>
  `M${number(-end![0])} ${number(end![1])}Q0 ${number(2 * middle![1] - end![1])} ${pair(end!)}`

/** Draws it `extent` long or wide, whichever is more, around the middle of its length. */
export function drawAirframe(frame: Airframe, extent: number): Layer[] {
  const scale = extent / Math.max(frame.length, 2 * frame.wing.span)
  const size: Size = points => points.map(([x, y]) => [x * scale, (y - frame.length / 2) * scale])
  const both = (x: number, shape: Point[]) => (x === 0 ? [shape] : [shape, mirrored(shape)])

  const nacelles = (engines: Engine[]) =>
    engines.flatMap(({ x, at, length, width }) => {
      const half = width / 2
      return both(x, [
        [x - half * 0.8, at],
        [x + half * 0.8, at],
        [x + half, at + length * 0.3],
        [x + half * 0.55, at + length],
        [x - half * 0.55, at + length],
        [x - half, at + length * 0.3],
      ])
    })
  const propellers = (frame.propellers ?? []).flatMap(({ x, at, radius }) =>
    both(x, [
      [x - radius, at],
      [x + radius, at],
    ]),
  )
  const draw = (shapes: Point[][], radius: number) =>
    shapes.map(points => outline(size(points), radius)).join('')
  const surface = (name: 'wing' | 'tail'): Layer => ['wing', draw([whole(halfWing(frame[name]))], 6)]

  const high = frame.high ?? []
  const low = (['wing', 'tail'] as const).filter(name => !high.includes(name))
  const engines = frame.engines ?? []
  const layers: Layer[] = [
    ['blade', propellers.map(ends => stroke(size(ends))).join('')],
    ['engine', draw(nacelles(engines.filter(({ x }) => x > 0)), 5)],
    ...low.map(surface),
    ['body', fuselage(frame, size)],
    ['engine', draw(nacelles(engines.filter(({ x }) => x === 0)), 5)],
    ...high.map(surface),
  ]
  if (!frame.unmanned) {
    const glass = frame.width * 0.75
    layers.push([
      'line',
      windscreen(
        size([
          [0, glass],
          [frame.width * 0.27, glass * 1.1],
        ]),
      ),
    ])
  }
  if (frame.dome) layers.push(['engine', circle(size([[0, frame.dome.at]])[0]!, frame.dome.radius * scale)])
  if (frame.fin) layers.push(['line', stroke(size(frame.fin.map(y => [0, y])))])
  return layers.filter(([, path]) => path)
}
