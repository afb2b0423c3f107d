const isPlain = /^(?:[a-z\d]+(?: [a-z\d]+)*)?$/

function fold(text: string) {
  const lower = text.toLowerCase()
  if (isPlain.test(lower)) return lower // nearly all are, and the rest takes ten times as long
  return lower
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .replace(/[^\p{L}\p{N}]+/gu, ' ')
    .trim()
}

/**
 * Finds entries by the beginnings of their words, whatever the letter case and accents. Entries of which a field is
 * the whole text, such as a code, stand first, then those with a field that begins with it.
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
    const ranks = [`| ${words} |`, `| ${words}`, '']
    return this.entries
      .filter(({ text }) => beginnings.every(beginning => text.includes(beginning)))
      .map(({ entry, text }) => ({ entry, rank: ranks.findIndex(mark => text.includes(mark)) }))
      .sort((a, b) => a.rank - b.rank)
      .map(({ entry }) => entry)
  }
}
