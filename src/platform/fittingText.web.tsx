import { type Ref, useImperativeHandle, useRef } from 'react'
import { Text, type TextProps } from 'react-native'
import { useFitting } from './web/useFitting'

function shrinkToFit(text: HTMLElement, smallest: number, isOneLine: boolean) {
  Object.assign(text.style, { fontSize: '', letterSpacing: '', width: '' })
  // A word that may break would hide that it is too long, and a space that ends a line would count.
  if (!isOneLine) Object.assign(text.style, { overflowWrap: 'normal', whiteSpace: 'pre-line' })
  const letters = document.createRange()
  letters.selectNodeContents(text)
  // `scrollWidth` knows whole pixels only, and a small part of one too much already ends a line in dots.
  const share = text.getBoundingClientRect().width / letters.getBoundingClientRect().width
  if (!isOneLine) Object.assign(text.style, { overflowWrap: '', whiteSpace: '' })
  if (!(share < 0.9999)) return
  const { fontSize, letterSpacing, width } = getComputedStyle(text)
  const place = Number.parseFloat(width)
  const scale = Math.max(smallest, share * (1 - 1 / place))
  text.style.fontSize = `${Number.parseFloat(fontSize) * scale}px`
  text.style.letterSpacing = `${(Number.parseFloat(letterSpacing) || 0) * scale}px`
  // It asks for as much room as before. Else texts that share a row would take it from each other.
  if (isOneLine) text.style.width = `${place / share}px`
}

/** Browsers know nothing of `adjustsFontSizeToFit`: measures as phones do. */
export function FittingText({
  adjustsFontSizeToFit,
  minimumFontScale = 0,
  ref,
  ...props
}: TextProps & { ref?: Ref<Text> }) {
  const text = useRef<Text>(null)
  useImperativeHandle(ref, () => text.current!)
  useFitting<HTMLElement>(text, element => shrinkToFit(element, minimumFontScale, props.numberOfLines === 1))
  return <Text {...props} ref={text} />
}
