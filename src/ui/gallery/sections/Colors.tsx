import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Flex } from '@/ui/layout/Flex'
import { B4 } from '@/ui/text/Type'
import { type ColorPath, type ColorScalePath, colorToHexCode } from '@/ui/theme/colors'
import { Example, Section } from '../Section'

const scales: ColorScalePath[] = [
  'primary',
  'green',
  'yellow',
  'red',
  'orange',
  'blue',
  'gray',
  'white',
  'black',
]
const steps = ['$5', '$15', '$20', '$40', '$45', '$60', '$70', '$75', '$80', '$100'] as const
const single: ColorPath[] = [
  'light',
  'dark',
  'text.strong',
  'text.weak',
  'stroke.strong',
  'stroke.weak',
  'fill',
  'backdrop',
  'background',
]

export function Colors() {
  return (
    <Section title="Colours">
      {scales.map(scale => (
        <Flex key={scale} row align="center">
          <B4 style={styles.name}>{scale}</B4>
          {steps.map(step => (
            <View key={step} style={styles.step(`${scale}.${step}`)} />
          ))}
        </Flex>
      ))}
      <Example name="Single colours">
        {single.map(path => (
          <Flex key={path} align="center" gap="$1" basis={80}>
            <View style={styles.single(path)} />
            <B4>{path}</B4>
          </Flex>
        ))}
      </Example>
    </Section>
  )
}

const styles = StyleSheet.create(theme => ({
  name: { width: 48 },
  step: (path: ColorPath) => ({
    flex: 1,
    height: 20,
    backgroundColor: colorToHexCode(theme.colors, path),
  }),
  single: (path: ColorPath) => ({
    width: 32,
    height: 32,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: theme.colors.stroke.weak,
    backgroundColor: colorToHexCode(theme.colors, path),
  }),
}))
