import { processColor } from 'react-native'

/** Red, green, blue and opacity, each up to 255. */
export type Color = readonly number[]

const known = new Map<string, Color>()

/** Reads any colour text that react-native knows; an unknown one is transparent. */
export function readColor(text: string): Color {
  let color = known.get(text)
  if (!color) {
    const argb = Number(processColor(text) ?? 0)
    color = [(argb >>> 16) & 255, (argb >>> 8) & 255, argb & 255, argb >>> 24]
    known.set(text, color)
  }
  return color
}
