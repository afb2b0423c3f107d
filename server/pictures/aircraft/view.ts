export type Point = [x: number, y: number]

/**
 * Looks at an aircraft from the side and a little from above. Along the aircraft from the nose, towards the
 * viewer, up; all in metres.
 */
export class View {
  constructor(private readonly tilt: number) {}

  at(along: number, aside: number, up: number): Point {
    return [along, aside * Math.sin(this.tilt) - up * Math.cos(this.tilt)]
  }
}

export const short = (value: number) => Math.round(value * 100) / 100

export const polygon = (points: Point[], attributes: string) =>
  `<path d="M${points.map(point => point.map(short).join(' ')).join('L')}Z" ${attributes}/>`

/** Path whose numbers are shares of one length, counted from a start: "M0 .5L1 .5". */
export const scaled = (path: string, unit: number, startX = 0, startY = 0) => {
  let isX = true
  return path.replace(/-?[\d.]+/g, number => {
    const value = Number(number) * unit + (isX ? startX : startY)
    isX = !isX
    return `${short(value)} `
  })
}

export const radians = (degrees: number) => (degrees * Math.PI) / 180
