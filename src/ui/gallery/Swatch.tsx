/*
 * Shows a small thing centred in a box of given height with its name below, and builds the colour
 * discs on that. The name gets zero-width spaces before its capitals, so "secondaryBlack" can wrap
 * after "secondary" without a visible hyphen. Equal heights keep the names of neighbours on one
 * line.
 */
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Flex } from '@/ui/layout/Flex'
import { B4 } from '@/ui/text/Type'
import { type ColorPath, colorToHexCode } from '@/ui/theme/colors'

// Long names may break before each of their words.
const breakable = (name: string) => name.replace(/(?=[A-Z])/g, '\u200b')

/** Something small above its name. */
export const Named = ({ name, height, children }: { name: string; height: number; children: ReactNode }) => (
  <Flex align="center" alignSelf="start" gap="$1" basis={70}>
    <Flex center style={{ height }}>
      {children}
    </Flex>
    <B4 weak align="center">
      {breakable(name)}
    </B4>
  </Flex>
)

export const Swatch = ({ name, color }: { name: string; color: ColorPath }) => (
  <Named name={name} height={32}>
    <View style={styles.disc(color)} />
  </Named>
)

const styles = StyleSheet.create(theme => ({
  // The colour is resolved against the current theme, so a path such as "text.weak" follows it.
  // The radius is half of the side, which makes the square a disc.
  disc: (color: ColorPath) => ({
    width: 32,
    height: 32,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: theme.colors.stroke.weak,
    backgroundColor: colorToHexCode(theme.colors, color),
  }),
}))
