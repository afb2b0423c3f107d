/*
 * Shows the theme's colours: a strip of steps for each scale, then a disc for each colour that
 * stands alone. Both go by paths that are resolved against the current theme, so the page shows
 * the colours of the theme in use.
 */
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Example, Section } from '@/ui/gallery/Section'
import { Swatch } from '@/ui/gallery/Swatch'
import { Flex } from '@/ui/layout/Flex'
import { B4 } from '@/ui/text/Type'
import { type ColorPath, type ColorScalePath, colorToHexCode } from '@/ui/theme/colors'

/**
 * Each name is the label of its strip as well as the first part of the paths in it.
 */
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
/**
 * Literal types let the path put together below be typed as scale and step, such as "primary.$5",
 * and not as any string.
 */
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
          <Flex row flex={1} style={styles.scale}>
            {steps.map(step => (
              <View key={step} style={styles.step(`${scale}.${step}`)} />
            ))}
          </Flex>
        </Flex>
      ))}
      <Example name="Single colours">
        {single.map(path => (
          <Swatch key={path} name={path} color={path} />
        ))}
      </Example>
    </Section>
  )
}

const styles = StyleSheet.create(theme => ({
  name: { width: 48 },
  // The frame shows the scales that are like the ground.
  scale: {
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: theme.radius.tag,
    borderColor: theme.colors.stroke.weak,
  },
  // Equal flex gives each of the ten steps a tenth of the strip, whatever its width.
  step: (path: ColorPath) => ({
    flex: 1,
    height: 20,
    backgroundColor: colorToHexCode(theme.colors, path),
  }),
}))
