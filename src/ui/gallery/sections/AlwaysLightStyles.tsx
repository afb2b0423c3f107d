/*
 * Lists the fixed palette and the shared styles by reading the objects themselves, so a new entry
 * shows up without a change here. The text styles are split by colour and each half gets a ground
 * on which it can be read. The buttons at the end are put together by hand from a box style and a
 * text style.
 */
import type { TextStyle } from 'react-native'
import { Text } from '@/platform/text'
import { fixedPalette } from '@/ui/alwaysLight/palette'
import { commonStyles } from '@/ui/alwaysLight/styles'
import { Example, Section } from '@/ui/gallery/Section'
import { Swatch } from '@/ui/gallery/Swatch'
import { Flex } from '@/ui/layout/Flex'

/**
 * An entry counts as a text style if it names a font family; the others are left out.
 */
const texts = Object.entries<TextStyle>(commonStyles).filter(([, style]) => style.fontFamily)
/**
 * Compares the strings as they are written. A style without a colour counts as not white and goes
 * on the white ground.
 */
const isWhite = ([, style]: (typeof texts)[number]) => style.color === fixedPalette.white

const TextStyles = ({ shown, ground }: { shown: typeof texts; ground: string }) => (
  <Flex p="$3" gap="$1" style={{ backgroundColor: ground }}>
    {shown.map(([name, style]) => (
      <Text key={name} style={style}>
        {name}
      </Text>
    ))}
  </Flex>
)

export function AlwaysLightStyles() {
  return (
    <Section title="Styles that stay light">
      <Example name="Palette">
        {Object.entries(fixedPalette).map(([name, color]) => (
          <Swatch key={name} name={name} color={color} />
        ))}
      </Example>
      <TextStyles shown={texts.filter(text => !isWhite(text))} ground={fixedPalette.white} />
      <TextStyles shown={texts.filter(isWhite)} ground={fixedPalette.secondaryBlack} />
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
