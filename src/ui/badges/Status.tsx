/*
 * Draws a one-line badge from a single colour scale. The path in color gives the text colour by
 * taking a step on its end, while styles.status looks up the same path as a scale for the ground
 * and border, so both must get the same filled. The size then picks height, padding, corner and
 * type.
 */
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native-unistyles'
import { Flex } from '@/ui/layout/Flex'
import { raised } from '@/ui/text/raised'
import { Type } from '@/ui/text/Type'
import { type ColorPath, type ColorScalePath, colorToColorScale } from '@/ui/theme/colors'
import { Dot } from './Dot'

interface StatusProps {
  children?: ReactNode
  color?: ColorScalePath
  dot?: boolean
  filled?: boolean
  size?: 'md' | 'lg'
}

/** A word of status, as wide as the word. */
export function Status({
  children,
  color = 'status.neutral',
  dot = false,
  filled = false,
  size = 'md',
}: StatusProps) {
  // With the defaults this is 'status.neutral.$100'; filled makes it 'status.neutral.foreground',
  // to be read against the solid ground.
  const textColor: ColorPath = `${color}.${filled ? 'foreground' : '$100'}`
  const typography = size === 'lg' ? 'text.b2b' : filled ? 'text.b3b' : 'text.b3'
  return (
    <Flex row align="center">
      <Flex row align="center" gap="$1" shrink={1} style={styles.status(color, filled, size)}>
        {dot && <Dot size="lg" color={textColor} />}
        <Type
          adjustsFontSizeToFit={size === 'lg'}
          typography={typography}
          color={textColor}
          numberOfLines={1}
          style={styles.text(size)}
        >
          {children}
        </Type>
      </Flex>
    </Flex>
  )
}

const styles = StyleSheet.create(theme => ({
  status: (color: ColorScalePath, filled: boolean, size: StatusProps['size']) => {
    const scale = colorToColorScale(theme.colors, color)
    // Neutral takes its solid ground from $80, other colours from $100. When filled, the border
    // has the same shade and does not show as a line.
    const ground = color === 'status.neutral' ? scale.$80 : scale.$100
    return {
      height: size === 'lg' ? 32 : 24,
      paddingHorizontal: size === 'lg' ? theme.spacing.$2 : 6,
      borderRadius: size === 'lg' ? 10 : theme.radius.badge,
      borderWidth: 1,
      borderColor: filled ? ground : scale.$80,
      backgroundColor: filled ? ground : scale.$5,
    }
  },
  text: (size: StatusProps['size']) => ({
    flexGrow: 1,
    flexShrink: 1,
    ...(size === 'lg' && raised(2)),
  }),
}))
