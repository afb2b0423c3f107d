/** First letter in upper case, the rest in lower case. */
export const capitalize = (text: string) => text.charAt(0).toUpperCase() + text.slice(1).toLowerCase()

export const capitalizeAllWords = (text: string) => text.split(/\s/).map(capitalize).join(' ')
