import type { ComponentProps } from 'react'
import { Text as SystemText, TextInput as SystemTextInput } from 'react-native'

/** How far texts follow the system's text size. */
const MAX_SCALE = 1.2

export function Text(props: ComponentProps<typeof SystemText>) {
  return <SystemText maxFontSizeMultiplier={MAX_SCALE} {...props} />
}

export function TextInput(props: ComponentProps<typeof SystemTextInput>) {
  return <SystemTextInput maxFontSizeMultiplier={MAX_SCALE} {...props} />
}
