export const spacing = { $1: 4, $2: 8, $3: 12, $4: 16, $5: 20, $6: 24, $8: 32, $10: 40 }

type SpacerToken = keyof typeof spacing

/** A step of the theme's spacing, or a number of points. */
export type Spacer = SpacerToken | number

export function spacerToNumber(steps: typeof spacing, value: Spacer): number
export function spacerToNumber(
  steps: typeof spacing,
  value: Spacer | (string & {}) | undefined,
): number | undefined
export function spacerToNumber(steps: typeof spacing, value: string | number | undefined) {
  return typeof value === 'string' ? steps[value as SpacerToken] : value
}
