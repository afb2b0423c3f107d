type Part = string | number

/** Whole number below 2^32 that always belongs to the same name; `chance` in noise.ts is faster for numbers. */
export function hash(...name: Part[]) {
  let value = 0x811c9dc5
  for (const part of name) {
    const text = String(part)
    for (let i = 0; i < text.length; i++) value = Math.imul(value ^ text.charCodeAt(i), 0x01000193)
    value = Math.imul(value ^ 0x2f, 0x01000193)
  }
  value = Math.imul(value ^ (value >>> 16), 0x85ebca6b)
  value = Math.imul(value ^ (value >>> 13), 0xc2b2ae35)
  return (value ^ (value >>> 16)) >>> 0
}

/** 0 <= share < 1 */
export const share = (...name: Part[]) => hash(...name) / 2 ** 32

export const pick = <T>(choices: readonly T[], ...name: Part[]): T => choices[hash(...name) % choices.length]!
