const fold = (text: string) =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .toLowerCase()
    .replace(/[^\p{L}\p{N}]+/gu, ' ')
    .trim()

/**
 * Finds entries by the beginnings of their words, whatever the letter case and accents. Entries of which a field is
 * the whole text, such as a code, stand first; the others keep their order.
 */
export class SearchIndex<T> {
  private entries: { entry: T; text: string }[]

  constructor(entries: T[], fields: (keyof T)[]) {
    this.entries = entries.map(entry => {
      const values = fields.map(field => fold(String(entry[field] ?? '')))
      return { entry, text: `| ${values.join(' | ')} |` }
    })
  }

  search(query: string): T[] {
    const words = fold(query)
    if (!words) return []
    const beginnings = words.split(' ').map(word => ` ${word}`)
    const found = this.entries.filter(({ text }) => beginnings.every(beginning => text.includes(beginning)))
    const isExact = ({ text }: { text: string }) => text.includes(`| ${words} |`)
    return [...found.filter(isExact), ...found.filter(match => !isExact(match))].map(({ entry }) => entry)
  }
}
