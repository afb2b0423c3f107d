/*
 * Draws the icons of the set, each with its name, in the theme's strong text colour.
 */
import { useUnistyles } from 'react-native-unistyles'
import { Section } from '@/ui/gallery/Section'
import { Named } from '@/ui/gallery/Swatch'
import { iconSet } from '@/ui/icons/iconSet'
import { Flex } from '@/ui/layout/Flex'

export function IconSet() {
  const { colors } = useUnistyles().theme
  // 'LogoNoIcon' gets a width of 64 where the others get 24; the slot height is 24 for all.
  return (
    <Section title="Icon set">
      <Flex row wrap gap="$3">
        {iconSet.map(([name, Glyph]) => (
          <Named key={name} name={name} height={24}>
            <Glyph width={name === 'LogoNoIcon' ? 64 : 24} color={colors.text.strong} />
          </Named>
        ))}
      </Flex>
    </Section>
  )
}
