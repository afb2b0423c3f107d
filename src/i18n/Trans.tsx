import { cloneElement, type ReactElement } from 'react'
import { fillIn } from './fillIn'
import { type TextKey, type TextValues, t } from './i18n'

interface TransProps {
  i18nKey: TextKey
  values?: TextValues
  components: Record<string, ReactElement> // by tag name: the words between the tags become the element's content
}

/**
 * A text with paired tags such as "Flight <em>{{flightNumber}}</em>", to stand inside a text view. The tags are
 * found before the values come in, so what users typed is never read as a tag.
 */
export function Trans({ i18nKey, values, components }: TransProps) {
  // "a <em>b</em> c" splits into "a ", "em", "b", " c".
  const pieces = t(i18nKey).split(/<(\w+)>(.*?)<\/\1>/s)
  return pieces.map((piece, index) => {
    if (index % 3 === 0) return fillIn(piece, values)
    if (index % 3 === 1) return null
    const content = fillIn(piece, values)
    const tag = pieces[index - 1]!
    // biome-ignore lint/suspicious/noArrayIndexKey: the pieces of a text never change places
    return Object.hasOwn(components, tag) ? cloneElement(components[tag]!, { key: index }, content) : content
  })
}
