import { useUnistyles } from 'react-native-unistyles'
import { iconSet } from '@/ui/icons/iconSet'
import { Flex } from '@/ui/layout/Flex'
import { Section } from '../Section'
import { Named } from '../Swatch'

export function IconSet() {
  const { colors } = useUnistyles().theme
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
