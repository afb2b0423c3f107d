/*
 * A text input whose hint gets smaller letters where it is too long. `fitHint` measures the hint
 * on a canvas and writes its size and letter gap into two CSS variables of the input, so the font
 * of typed text stays as it is.
 */
import { type Ref, useEffect, useImperativeHandle, useRef } from 'react'
import { TextInput, type TextInputProps } from 'react-native'
import { MIN_FONT_SCALE } from './base/fontScale'
import { addSystemStyles } from './web/systemStyles'
import { useFitting } from './web/useFitting'

// Hints are no elements of the page, so their width is asked for here.
const ruler = document.createElement('canvas').getContext('2d')

function fitHint(input: HTMLInputElement) {
  if (!ruler || input.value) return // while someone types it does not show
  const { fontFamily, fontSize, letterSpacing } = getComputedStyle(input)
  // A spacing of 'normal' parses to NaN and counts as no gap.
  const gap = Number.parseFloat(letterSpacing) || 0
  ruler.font = `${fontSize} ${fontFamily}`
  const width = ruler.measureText(input.placeholder).width + gap * input.placeholder.length
  // One pixel is kept spare: with 201 px of room a hint of 250 px gets 200 / 250 = 0.8 of its
  // size, unless MIN_FONT_SCALE is larger. A hint that fits stays at 1, and so does an empty one,
  // whose width of 0 gives Infinity here.
  const scale = Math.min(1, Math.max(MIN_FONT_SCALE, (input.clientWidth - 1) / width))
  input.style.setProperty('--hint-size', `${Number.parseFloat(fontSize) * scale}px`)
  input.style.setProperty('--hint-gap', `${gap * scale}px`)
}

export function FittingInput({ ref, ...props }: TextInputProps & { ref?: Ref<TextInput> }) {
  const input = useRef<TextInput>(null)
  // The caller's ref gets the same input that is measured here.
  useImperativeHandle(ref, () => input.current!)
  useEffect(addSystemStyles, [])
  useFitting(input, fitHint)
  return <TextInput {...props} ref={input} />
}
