import { type Ref, useState } from 'react'
import { StyleSheet, Text, TextInput, type TextInputProps, View } from 'react-native'
import { MIN_FONT_SCALE } from './base/fontScale'

/** A text input whose hint has smaller letters where it is too long: phones would end it with dots. */
export function FittingInput({ style, ...props }: TextInputProps & { ref?: Ref<TextInput> }) {
  const { placeholder, value, multiline, maxFontSizeMultiplier, allowFontScaling } = props
  const [room, setRoom] = useState(0)
  const [length, setLength] = useState(0)
  const { fontFamily, fontSize = 14, letterSpacing = 0 } = StyleSheet.flatten(style) ?? {}
  const showsHint = !!placeholder && !value && !multiline
  const scale = showsHint && room && length > room ? Math.max(MIN_FONT_SCALE, (room - 1) / length) : 1
  return (
    <>
      <TextInput
        {...props}
        onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.width)}
        style={[style, scale < 1 && { fontSize: fontSize * scale, letterSpacing: letterSpacing * scale }]}
      />
      {showsHint && (
        <View aria-hidden pointerEvents="none" style={ruler}>
          <Text
            {...{ maxFontSizeMultiplier, allowFontScaling }}
            onLayout={({ nativeEvent }) => setLength(nativeEvent.layout.width)}
            style={{ fontFamily, fontSize, letterSpacing }}
          >
            {placeholder}
          </Text>
        </View>
      )}
    </>
  )
}

// Wider than any hint, which takes its own length in it.
const ruler = { position: 'absolute', width: 2000, flexDirection: 'row', opacity: 0 } as const
