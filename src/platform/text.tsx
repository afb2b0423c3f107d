import type { ReactNode, Ref } from 'react'
import {
  Text as SystemText,
  type TextInput as SystemTextInput,
  type TextInputProps,
  type TextProps,
} from 'react-native'
import { MIN_FONT_SCALE } from './base/fontScale'
import { FittingInput } from './fittingInput'
import { FittingText } from './fittingText'

export type Text = SystemText
export type TextInput = SystemTextInput

/** Texts grow with the system's setting, but no further than the layouts can take. */
export const MAX_FONT_SCALE = 1.2

/** French sets these signs apart from their word, but none begins a line. */
const withItsSigns = (text: ReactNode) =>
  typeof text === 'string' ? text.replace(/ (?=[:;!?])/g, '\u00a0') : text

export function Text({ children, ...props }: TextProps & { ref?: Ref<SystemText> }) {
  const text = withItsSigns(children)
  if (props.adjustsFontSizeToFit)
    return (
      <FittingText maxFontSizeMultiplier={MAX_FONT_SCALE} minimumFontScale={MIN_FONT_SCALE} {...props}>
        {text}
      </FittingText>
    )
  return (
    <SystemText maxFontSizeMultiplier={MAX_FONT_SCALE} {...props}>
      {text}
    </SystemText>
  )
}

export function TextInput(props: TextInputProps & { ref?: Ref<SystemTextInput> }) {
  return <FittingInput maxFontSizeMultiplier={MAX_FONT_SCALE} {...props} />
}
