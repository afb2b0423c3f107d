import { useUnistyles } from 'react-native-unistyles'
import * as icons from '@/ui/icons/icons'
import { Flex } from '@/ui/layout/Flex'
import { B4 } from '@/ui/text/Type'
import { Section } from '../Section'

export function IconSet() {
  const { colors } = useUnistyles().theme
  return (
    <Section title="Icon set">
      <Flex row wrap gap="$3">
        {Object.entries(icons).map(([name, Glyph]) => (
          <Flex key={name} align="center" gap="$1" basis={70}>
            <Glyph width={24} color={colors.text.strong} />
            <B4 weak align="center" numberOfLines={1}>
              {name}
            </B4>
          </Flex>
        ))}
      </Flex>
    </Section>
  )
}
