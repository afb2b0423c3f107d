/** Rounds on the decimal digits, halves up, so that 1.005 to two decimals gives "1.01". */
export function round(value: number | string, decimals = 0): string {
  const [digits, exponent = '0'] = String(value).split('e')
  const shifted = Math.round(Number(`${digits}e${Number(exponent) + decimals}`))
  return (shifted / 10 ** decimals).toFixed(decimals)
}
