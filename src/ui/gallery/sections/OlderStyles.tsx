/*
 * Shows the legacy palette as named dots, the legacy text styles each applied to its own name, and
 * the three button styles.
 */
import type { TextStyle } from 'react-native'
import { Text } from '@/platform/text'
import { Flex } from '@/ui/layout/Flex'
import { fixedPalette } from '@/ui/legacy/palette'
import { commonStyles } from '@/ui/legacy/styles'
import { B4 } from '@/ui/text/Type'
import { Example, Section } from '../Section'

/**
 * The common styles mix text styles with box styles, and a font family is what marks an entry as
 * text here. A text style added without one will not be listed. The type argument lets fontFamily
 * be read on entries that lack it.
 */
const texts = Object.entries<TextStyle>(commonStyles).filter(([, style]) => style.fontFamily)

/**
 * Colours and text styles are read from their objects, so new ones show up by themselves. The
 * buttons pair a box style with a text style by hand, and Delete borrows the text style of Save.
 */
export function OlderStyles() {
  return (
    <Section title="Older styles">
      <Example name="Palette">
        {Object.entries(fixedPalette).map(([name, color]) => (
          <Flex key={name} align="center" gap="$1" basis={70}>
            <Flex style={{ width: 24, height: 24, borderRadius: 12, backgroundColor: color }} />
            <B4 align="center" numberOfLines={1}>
              {name}
            </B4>
          </Flex>
        ))}
      </Example>
      <Flex p="$2" gap="$1" style={{ backgroundColor: fixedPalette.borderGray }}>
        {texts.map(([name, style]) => (
          <Text key={name} style={style}>
            {name}
          </Text>
        ))}
      </Flex>
      <Flex row gap="$2">
        <Flex style={commonStyles.saveButton}>
          <Text style={commonStyles.saveButtonText}>Save</Text>
        </Flex>
        <Flex style={commonStyles.cancelButton}>
          <Text style={commonStyles.saveButtonTextBlack}>Cancel</Text>
        </Flex>
        <Flex style={commonStyles.deleteButton}>
          <Text style={commonStyles.saveButtonText}>Delete</Text>
        </Flex>
      </Flex>
    </Section>
  )
}
