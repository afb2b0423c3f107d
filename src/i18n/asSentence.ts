/**
 * A text as a sentence begins. Most languages write the texts of statuses in capitals, which are lowered; others need
 * the capitals that they have.
 */
export function asSentence(text: string, language: string): string {
  const words = text.replace(/\{\{\w+\}\}/g, '')
  const isInCapitals = words === words.toLocaleUpperCase(language)
  const rest = text.slice(1)
  return text.charAt(0).toLocaleUpperCase(language) + (isInCapitals ? rest.toLocaleLowerCase(language) : rest)
}
