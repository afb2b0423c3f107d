import i18n from './i18n'

/** The text in the capitals of the user's language: a Turkish "i" becomes "İ". */
export const inCapitals = (text: string) => text.toLocaleUpperCase(i18n.language)

/** The text with its first letter raised, as titles and labels begin. */
export const toFirstUpperCase = (text: string) => inCapitals(text.charAt(0)) + text.slice(1)

/** The text with the first letter of each word raised, as English titles are written. */
export const raiseWords = (text: string) =>
  text.replace(/(^|[\s/(-])(\S)/g, (_, before, first) => before + first.toUpperCase())
