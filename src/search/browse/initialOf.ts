/**
 * The letter below which a name stands in a list: "É" is an "E" in French, while "Ç" is a letter of its own in
 * Turkish. A Korean syllable gives its first sound. Chinese names begin with too many characters to have one.
 */
export function initialOf(name: string, language: string): string {
  if (language === 'zh') return ''
  const first = name.charAt(0)
  const plain = first.normalize('NFD').charAt(0)
  if (first === plain || language === 'ko') return plain
  const isSame = new Intl.Collator(language, { sensitivity: 'base' }).compare(first, plain) === 0
  return isSame ? plain : first
}
