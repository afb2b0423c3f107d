import i18n from './i18n'

const formats = new Map<string, Intl.NumberFormat>() // slow to make

/**
 * A number as the language of the app writes it, with as many decimals as it has: "8.69". What is no number stays as it
 * is. Numbers of things stand in groups of digits: "10,944".
 */
export function numberText(value: number | string, isGrouped = false): string {
  const text = String(value)
  const decimals = text.split('.')[1]?.length ?? 0
  if ((!decimals && !isGrouped) || !text || Number.isNaN(Number(text))) return text
  const key = `${i18n.language} ${decimals} ${isGrouped}`
  let format = formats.get(key)
  if (!format) {
    format = new Intl.NumberFormat(i18n.language, {
      minimumFractionDigits: decimals,
      maximumFractionDigits: decimals,
      useGrouping: isGrouped,
    })
    formats.set(key, format)
  }
  return format.format(Number(text))
}
