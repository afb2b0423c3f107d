import { type Ref, useImperativeHandle, useRef } from 'react'
import { Text, type TextProps } from 'react-native'
import { useFitting } from './web/useFitting'

function shrinkToFit(text: HTMLElement, smallest: number, isOneLine: boolean) {
  text.style.fontSize = ''
  text.style.letterSpacing = ''
  // A word that may break would hide that it is too long.
  if (!isOneLine) text.style.overflowWrap = 'normal'
  const { clientWidth, scrollWidth } = text
  text.style.overflowWrap = ''
  if (scrollWidth <= clientWidth) return
  const scale = Math.max(smallest, (clientWidth - 1) / scrollWidth)
  const { fontSize, letterSpacing } = getComputedStyle(text)
  text.style.fontSize = `${Number.parseFloat(fontSize) * scale}px`
  text.style.letterSpacing = `${(Number.parseFloat(letterSpacing) || 0) * scale}px`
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
