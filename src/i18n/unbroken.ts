/** The text with "ADS-B" whole: a line may end after a hyphen, but not before a word joiner. */
export const unbroken = (text: string) => text.replace(/(?<=ADS-)/g, '\u2060')
