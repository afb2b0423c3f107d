/*
 * Centres a glyph in a round box whose ground or border depends on the variant. The theme is read
 * twice: the styles colour the disc, and the hook supplies the glyph, which takes its colour as a
 * prop.
 */
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { Flex } from '@/ui/layout/Flex'
import { type ColorScalePath, colorToColorScale } from '@/ui/theme/colors'
import type { IconComponent } from './glyph'

type Variant = 'bare' | 'filled' | 'outlined' | 'inverted'

interface IconProps {
  icon: IconComponent
  color?: ColorScalePath
  size?: number
  variant?: Variant
}

/** An icon alone or on a round disc. */
export function Icon({ icon: Glyph, color = 'primary', size = 32, variant = 'bare' }: IconProps) {
  const scale = colorToColorScale(useUnistyles().theme.colors, color)
  // On a disc the glyph gives up an eighth of the size as room to the edge: 32 leaves 28. A bare
  // one keeps all 32.
  const glyphSize = variant === 'bare' ? size : size - size / 8
  return (
    <Flex center style={styles.disc(color, size, variant)}>
      <Glyph
        width={glyphSize}
        height={glyphSize}
        color={variant === 'filled' ? scale.foreground : scale.$100}
      />
    </Flex>
  )
}

const styles = StyleSheet.create(theme => ({
  // A bare icon matches none of the spreads, yet keeps the same box as the others.
  disc: (color: ColorScalePath, size: number, variant: Variant) => {
    const scale = colorToColorScale(theme.colors, color)
    return {
      width: size,
      height: size,
      borderRadius: size / 2,
      ...(variant === 'filled' && { backgroundColor: scale.$100 }),
      ...(variant === 'inverted' && { backgroundColor: scale.$5 }),
      ...(variant === 'outlined' && { borderWidth: 1, borderColor: scale.$100 }),
    }
  },
}))
