/*
 * Puts its children on either a translucent colour or a repeated grain picture. Only mode 'color'
 * reads color and opacity; 'overlay' draws the picture first, so that the children lie over it.
 */
import type { ReactNode } from 'react'
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useUnistyles } from 'react-native-unistyles'
import { type ColorPath, colorToHexCode, opacityToHexCode } from '@/ui/theme/colors'

interface BlurBoxProps {
  children?: ReactNode
  /** What the background is made of: a colour, or a picture of fine grain. */
  mode?: 'color' | 'overlay'
  opacity?: number
  color?: ColorPath
  style?: StyleProp<ViewStyle>
}

/** A box with a translucent background. */
export function BlurBox({
  children,
  mode = 'color',
  opacity = 0.9,
  color = 'background',
  style,
}: BlurBoxProps) {
  const { colors } = useUnistyles().theme
  if (mode === 'color') {
    // The opacity goes on the end of the hex code as its alpha digits, so the colour must come
    // without alpha of its own. A background in style wins, as it comes later.
    const backgroundColor = colorToHexCode(colors, color) + opacityToHexCode(opacity)
    return <View style={[{ backgroundColor }, style]}>{children}</View>
  }
  return (
    <View style={style}>
      <Image
        source={require('@/assets/blur_texture_squares_xl_512.png')}
        resizeMode="repeat"
        style={styles.texture}
      />
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  texture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
})
