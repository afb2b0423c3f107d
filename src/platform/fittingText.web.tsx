import { type Ref, useImperativeHandle, useLayoutEffect, useRef } from 'react'
import { Text, type TextProps } from 'react-native'

function shrinkToFit(text: HTMLElement, smallest: number) {
  text.style.fontSize = ''
  // A word that may break would hide that it is too long.
  text.style.overflowWrap = 'normal'
  const { clientWidth, scrollWidth } = text
  text.style.overflowWrap = ''
  if (scrollWidth <= clientWidth) return
  const size = Number.parseFloat(getComputedStyle(text).fontSize)
  text.style.fontSize = `${size * Math.max(smallest, (clientWidth - 1) / scrollWidth)}px`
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
  const element = () => text.current as unknown as HTMLElement

  useLayoutEffect(() => shrinkToFit(element(), minimumFontScale))
  // biome-ignore lint/correctness/useExhaustiveDependencies: the element stays the same.
  useLayoutEffect(() => {
    const sizes = new ResizeObserver(() => shrinkToFit(element(), minimumFontScale))
    sizes.observe(element().parentElement!)
    return () => sizes.disconnect()
  }, [minimumFontScale])

  return <Text {...props} ref={text} />
}
