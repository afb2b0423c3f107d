import type { Wind } from '../world/weather'

/** The sign of weather maps: a shaft into the wind with a flag for 50, a long line for 10 and a short one for 5 knots. */
export function windBarb(x: number, y: number, { direction, speed }: Wind) {
  const place = `transform="translate(${x} ${y}) rotate(${direction})"`
  const rounded = Math.round(speed / 5) * 5
  if (rounded === 0)
    return `<circle cx="${x}" cy="${y}" r="4" fill="none" stroke="#16324f" stroke-width="1.6"/>`
  const flags = Math.floor(rounded / 50)
  const lines = Math.floor((rounded % 50) / 10)
  const isHalf = rounded % 10 === 5
  let top = -26
  let path = `M0 4V${top}`
  for (let i = 0; i < flags; i++, top += 7) path += `M0 ${top}L11 ${top + 2}L0 ${top + 6}Z`
  for (let i = 0; i < lines; i++, top += 4.5) path += `M0 ${top}L11 ${top - 4}`
  // A single short line stands a little below the end, or it would look like a long one.
  if (isHalf) path += `M0 ${top + (rounded === 5 ? 4.5 : 0)}l5.5 -2`
  return `<g ${place} fill="#16324f"><path d="${path}" stroke="#fff" stroke-opacity=".7" stroke-width="4" fill="none"/><path d="${path}" stroke="#16324f" stroke-width="1.7" stroke-linejoin="round"/><circle cy="4" r="2"/></g>`
}
