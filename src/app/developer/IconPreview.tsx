/*
 * Shows a set of icons as a grid of four columns, under a bar with a way back and one button for
 * each colour. A press on a button stores the name of its colour, and each cell looks that name up
 * in previewColors to tint its icon.
 */
import { useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { goBack } from '@/core/navigation'
import { FlatList } from '@/platform/scroll'
import { Text } from '@/platform/text'
import { fixedPalette } from '@/ui/alwaysLight/palette'
import { iconSet } from '@/ui/icons/iconSet'

/**
 * The keys serve as labels of the buttons and as the state, the values as the colours drawn. A new
 * entry therefore brings its own button without further changes.
 */
const previewColors = {
  '#000000': '#000000',
  black: fixedPalette.black,
  primary: fixedPalette.primary,
  logoGreen: fixedPalette.logoGreen,
} as const
type PreviewColor = keyof typeof previewColors

/** Every icon of the app's set, in a colour of choice. */
export function IconPreview() {
  // It goes to the list as extraData too, because the data stays the same when the colour changes
  // and the list has to know that its rows depend on something else.
  const [color, setColor] = useState<PreviewColor>('black')
  return (
    <View style={styles.page}>
      <FlatList
        data={iconSet}
        numColumns={4}
        keyExtractor={([name]) => name}
        extraData={color}
        contentContainerStyle={styles.grid}
        renderItem={({ item: [name, Icon] }) => (
          <View style={styles.cell}>
            <Icon width={50} height={50} color={previewColors[color]} />
            <Text numberOfLines={3} style={styles.name}>
              {name}
            </Text>
          </View>
        )}
      />
      <View style={styles.bar}>
        <Pressable role="button" aria-label="Back" onPress={goBack} style={styles.button}>
          <Text style={styles.back}>{' < '}</Text>
        </Pressable>
        {(Object.keys(previewColors) as PreviewColor[]).map(name => (
          <Pressable
            key={name}
            role="button"
            onPress={() => setColor(name)}
            style={[styles.button, { backgroundColor: previewColors[name] }]}
          >
            <Text numberOfLines={2} style={styles.colorName}>
              {name}
            </Text>
          </Pressable>
        ))}
      </View>
    </View>
  )
}

/**
 * The bar lies over the list, so the grid starts 120 lower to keep its first row visible. The
 * maximum of 25% matches the four columns: two icons left in the last row stay a quarter wide each
 * instead of growing to half.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: fixedPalette.white },
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 8,
    padding: 12,
    backgroundColor: fixedPalette.white,
  },
  button: {
    justifyContent: 'center',
    minHeight: 40,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: fixedPalette.borderGray,
  },
  back: { color: 'black' },
  colorName: { color: 'white', fontWeight: 'bold' },
  grid: { paddingTop: 120 },
  cell: {
    flex: 1,
    maxWidth: '25%',
    alignItems: 'center',
    padding: 8,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: fixedPalette.borderGray,
  },
  name: { marginTop: 4, lineHeight: 12, fontSize: 10, textAlign: 'center' },
})
