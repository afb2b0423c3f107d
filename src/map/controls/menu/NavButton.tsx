/*
 * Draws one button of the menu, a visual of 32 by 32 points over a label of one line. The visual
 * is either a tinted icon or a round image, and each answers a press in its own way: the icon gets
 * a green ground, the image loses its shadow.
 */
import type { ImageSourcePropType } from 'react-native'
import { Image, Pressable, View } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import type { IconComponent } from '@/ui/icons/glyph'
import { Bt3 } from '@/ui/text/Type'

/**
 * The undefined member in each half forbids giving both, and still lets the component take both
 * out of its props and test just the icon.
 */
type Visual = { icon: IconComponent; image?: undefined } | { icon?: undefined; image: ImageSourcePropType }

type NavButtonProps = Visual & { label: string; onPress(): void; testID?: string }

/** One way from the map to another part of the app. */
export function NavButton({ icon: Icon, image, label, onPress, testID }: NavButtonProps) {
  const { colors } = useUnistyles().theme
  return (
    <Pressable accessibilityRole="button" onPress={onPress} testID={testID} style={styles.button}>
      {({ pressed }) => (
        <>
          {Icon ? (
            <View style={[styles.visual, pressed && styles.pressedIcon]}>
              <Icon width={24} height={24} color={colors.text.weak} />
            </View>
          ) : (
            <View style={[styles.visual, styles.disc, !pressed && styles.raised]}>
              <Image source={image} style={styles.image} />
            </View>
          )}
          <Bt3 weak adjustsFontSizeToFit numberOfLines={1}>
            {label}
          </Bt3>
        </>
      )}
    </Pressable>
  )
}

/**
 * A radius of 16 is half of 32 and makes a circle. The image needs it as well as the disc, which
 * does not clip what lies in it.
 */
const styles = StyleSheet.create(({ colors, radius, shadows, spacing }) => ({
  // A long label takes some of the room that the others leave.
  button: {
    flex: 1,
    minWidth: 'auto',
    alignItems: 'center',
    gap: spacing.$1,
    paddingVertical: spacing.$1,
  },
  visual: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.button,
  },
  pressedIcon: { backgroundColor: colors.status.green.$20 },
  disc: { borderRadius: 16 },
  raised: shadows.$3,
  image: { width: 32, height: 32, borderRadius: 16 },
}))
