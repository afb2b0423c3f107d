const koreanSounds = 'ㄱㄲㄴㄷㄸㄹㅁㅂㅃㅅㅆㅇㅈㅉㅊㅋㅌㅍㅎ'
const SYLLABLES = 588 // that begin with the same sound, one after the other

/**
 * The letter below which a name stands in a list: "É" is an "E" in French, while "Ç" is a letter of its own in
 * Turkish. A Korean syllable gives its first sound. Chinese names begin with too many characters to have one.
 */
export function initialOf(name: string, language: string): string {
  const first = name.charAt(0)
  if (language === 'zh') return ''
  if (language === 'ko') return koreanSounds.charAt((first.charCodeAt(0) - 0xac00) / SYLLABLES) || first
  const plain = first.normalize('NFD').charAt(0)
  if (first === plain) return first
  const isSame = new Intl.Collator(language, { sensitivity: 'base' }).compare(first, plain) === 0
  return isSame ? plain : first
}
