/*
 * Shows the offered map types as a row of pictures that scrolls sideways and acts as a group of
 * radio buttons. A press stores the name of the layer, and the selector brings it back to mark the
 * chosen item, so no choice is kept here.
 */
import { Image, Pressable, View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { t } from '@/i18n/i18n'
import { toFirstUpperCase } from '@/i18n/inCapitals'
import { mapLayers } from '@/map/baseLayers'
import { toggleMapOptions } from '@/map/mapOptionsSlice'
import { ScrollView } from '@/platform/scroll'
import { dispatch } from '@/store/access'
import { useSelector } from '@/store/hooks'
import { isIOS } from '@/ui/screen'
import { B3 } from '@/ui/text/Type'

/**
 * Worked out once when the module loads, since the platform cannot change while the app runs. iOS
 * goes without terrain.
 */
const offered = mapLayers.filter(({ name }) => !isIOS || name !== 'terrain')

/** The looks of the map, side by side. */
export function MapTypeCarousel() {
  const chosen = useSelector(state => state.mapOptions.layer)
  return (
    <ScrollView
      horizontal
      nestedScrollEnabled
      role="radiogroup"
      aria-label={t('mapType')}
      contentContainerStyle={styles.row}
    >
      {offered.map(({ name, image, label }) => {
        // Drives the border, the bold label and aria-checked together, so what is seen and what is
        // read aloud agree.
        const isChosen = name === chosen
        return (
          <Pressable
            key={name}
            role="radio"
            aria-checked={isChosen}
            onPress={() => dispatch(toggleMapOptions({ layer: name }))}
            style={styles.item}
          >
            <View style={[styles.frame, isChosen && styles.chosen]}>
              <Image source={image} style={styles.picture} />
            </View>
            <B3 bold={isChosen} align="center" numberOfLines={1}>
              {toFirstUpperCase(t(label))}
            </B3>
          </Pressable>
        )
      })}
    </ScrollView>
  )
}

/**
 * With 2 of padding and 1.5 of border on each side the frame is 55 wide, within the item's minimum
 * of 64.
 */
const PICTURE = 48

/**
 * The frame's radius adds the same 3.5 to the picture's, which keeps both curves parallel. Its
 * border is transparent rather than absent, so choosing an item moves nothing.
 */
const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  row: { gap: spacing.$2, paddingHorizontal: spacing.$4 - spacing.$2, paddingBottom: spacing.$2 },
  item: { minWidth: 64, alignItems: 'center', gap: spacing.$1 },
  frame: { padding: 2, borderWidth: 1.5, borderRadius: radius.image + 3.5, borderColor: 'transparent' },
  chosen: { borderColor: colors.primary.$100 },
  picture: { width: PICTURE, height: PICTURE, borderRadius: radius.image },
}))
