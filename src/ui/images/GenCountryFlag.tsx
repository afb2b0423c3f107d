/*
 * Draws a grey flag on a 30 by 20 grid that scales to the given box. At the 16 by 12 that `Flag`
 * uses by default, the drawing is 16 by 10.67 and centred. The caller's style comes last, so it
 * wins over the box.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import Svg, { Path, Rect } from 'react-native-svg'
import { Flex } from '@/ui/layout/Flex'

interface GenCountryFlagProps {
  width?: number
  height?: number
  style?: StyleProp<ViewStyle>
}

/** Stands for a country without a known flag. */
export function GenCountryFlag({ width = 30, height = 20, style }: GenCountryFlagProps) {
  return (
    <Flex center style={[{ width, height, overflow: 'hidden' }, style]}>
      <Svg width={width} height={height} viewBox="0 0 30 20">
        <Rect width={30} height={20} rx={4} fill="#F4F4F4" />
        <Path d="M7.9 4.6 10 17.6" stroke="#DADADA" strokeWidth={1.2} strokeLinecap="round" />
        <Path
          d="M9.4 4.5c2.3-1.5 4.3-1.3 6.4-.4 2.2 1 4 .9 6-.5l1.1 7c-2 1.4-3.9 1.5-6.1.5-2.1-.9-4.1-1.1-6.3.4z"
          fill="#DADADA"
        />
      </Svg>
    </Flex>
  )
}
