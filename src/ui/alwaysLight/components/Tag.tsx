/*
 * Sets its children in small uppercase letters inside a thin frame. Colours and spacing come from
 * props, each with a default.
 */
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { Text } from '@/platform/text'
import { fixedPalette } from '@/ui/alwaysLight/palette'

interface TagProps {
  children?: ReactNode
  bgColor?: string
  /**
   * Frame and text have the same default but are set apart: changing one leaves the other green.
   */
  borderColor?: string
  textColor?: string
  paddingVertical?: number
  paddingHorizontal?: number
  /**
   * The margins are 0 by default, so neighbouring tags touch unless the caller spaces them.
   */
  marginLeft?: number
  marginRight?: number
  marginTop?: number
}

/** A small framed label. */
export const Tag = ({
  children,
  bgColor = 'transparent',
  borderColor = fixedPalette.primary,
  textColor = fixedPalette.primary,
  paddingVertical = 2,
  paddingHorizontal = 8,
  marginLeft = 0,
  marginRight = 0,
  marginTop = 0,
}: TagProps) => (
  <View
    style={{
      flexGrow: 0,
      flexShrink: 0,
      borderWidth: 1,
      borderColor,
      backgroundColor: bgColor,
      paddingVertical,
      paddingHorizontal,
      marginLeft,
      marginRight,
      marginTop,
    }}
  >
    <Text style={{ fontFamily: 'Kelson-Medium', fontSize: 9, textTransform: 'uppercase', color: textColor }}>
      {children}
    </Text>
  </View>
)
