/*
 * Holds ready-made styles for texts, buttons, lists and headers as plain objects. `text` builds
 * most of the lettering from a face, the name of a palette colour and a size, and small fragments
 * such as `upper` and `centered` are spread in where needed. All of it is worked out once, when
 * the module loads, so these styles don't follow a later change of theme or font sizes.
 */
import type { TextStyle, ViewStyle } from 'react-native'
import { responsiveFontSizes } from '@/ui/theme/fontSizes'
import { fixedPalette, type PaletteColor } from './palette'

/**
 * Used with `satisfies`, which checks the values but keeps the exact keys, so a misspelt style
 * name doesn't compile where it is used.
 */
type Styles = Record<string, ViewStyle | TextStyle>
type Face = 'Kelson' | 'Kelson-Medium' | 'PTSans-Regular' | 'PTSans-Bold'

/**
 * `size` is a key of `responsiveFontSizes`, not the final font size. The `!` hides a missing entry
 * from the compiler, so add a size to that table before using it here. For example,
 * `text('Kelson', 'darkGray', 15)` gives the colour #6f807c and the size listed under 15.
 */
function text(fontFamily: Face, color: PaletteColor, size: number) {
  return { fontFamily, color: fixedPalette[color], fontSize: responsiveFontSizes[size]! }
}

/**
 * Without `as const` the value would widen to string and no longer fit `TextStyle`.
 */
const upper = { textTransform: 'uppercase' } as const
/**
 * Centres the children along both axes, whichever direction the box has.
 */
const centered = { alignItems: 'center', justifyContent: 'center' } as const
/**
 * Shares no key with the result of `text`, so the two can be spread in either order.
 */
const buttonLabel = { ...upper, alignSelf: 'center', textAlign: 'center', paddingHorizontal: 10 } as const

/**
 * The cancel button has 7 of vertical padding and a border of 1, which make the 8 of the save and
 * delete buttons, so the three are equally high around the same label. Some text styles have equal
 * values, such as `mediumDarkBlackText` and `textMMBlack`, but each is an object of its own: a
 * change to one doesn't reach the other.
 */
export const commonStyles = {
  container: { flex: 1, backgroundColor: fixedPalette.lightGray },
  cardContainer: {
    flexDirection: 'column',
    backgroundColor: fixedPalette.white,
    paddingVertical: 10,
    paddingHorizontal: 20,
    elevation: 1,
  },
  headerTitleContainer: { flex: 1, flexDirection: 'column' },
  saveButton: {
    ...centered,
    backgroundColor: fixedPalette.logoGreen,
    paddingHorizontal: 10,
    paddingVertical: 8,
  },
  cancelButton: {
    ...centered,
    backgroundColor: fixedPalette.white,
    borderWidth: 1,
    borderColor: fixedPalette.black,
    paddingHorizontal: 10,
    paddingVertical: 7,
  },
  deleteButton: {
    ...centered,
    backgroundColor: fixedPalette.red,
    paddingHorizontal: 10,
    paddingVertical: 8,
  },

  showMoreText: text('Kelson', 'darkGray', 15),
  mediumBigGrayText: text('Kelson', 'darkGray', 15),
  mediumGrayText: text('Kelson', 'darkGray', 14),
  smallGrayText: text('Kelson', 'darkGray', 12),
  smallerTextGray: text('Kelson', 'darkGray', 10),

  titleMMGrayText: text('Kelson', 'middleGray', 16),
  mediumBigGray: text('Kelson', 'middleGray', 15),
  textMMGray: text('Kelson', 'middleGray', 14),
  smallTextMMGray: text('Kelson', 'middleGray', 12),

  titleMBlackText: text('Kelson', 'secondaryBlack', 16),
  textBBSBlack: { ...text('Kelson', 'secondaryBlack', 16), ...upper },
  mediumDarkBlackText: text('Kelson', 'secondaryBlack', 14),
  textMMBlack: text('Kelson', 'secondaryBlack', 14),

  titleWhiteText: text('Kelson', 'white', 16),
  mediumWhiteText: text('Kelson', 'white', 14),
  smallWhiteText: text('Kelson', 'white', 12),

  scheduleTimeTextSmall: text('Kelson-Medium', 'black', 18),
  mapSettingsTitle: { ...text('Kelson-Medium', 'black', 16), marginLeft: 8 },
  graphText: text('Kelson-Medium', 'black', 15),
  detailBoxValue: text('Kelson-Medium', 'black', 14),
  mediumBoldText: text('Kelson-Medium', 'black', 14),
  detailBoxValueSmall: text('Kelson-Medium', 'black', 12),
  smallBoldText: text('Kelson-Medium', 'black', 12),
  saveButtonTextBlack: { ...text('Kelson-Medium', 'black', 12), ...buttonLabel },

  detailsBoxTitle: { ...text('Kelson-Medium', 'darkGray', 11), ...upper },
  textMMBoldSGray: text('Kelson-Medium', 'middleGray', 14),
  smallBoldMGray: text('Kelson-Medium', 'middleGray', 12),

  titleBBlackText: text('Kelson-Medium', 'secondaryBlack', 16),
  mediumBigBoldText: text('Kelson-Medium', 'secondaryBlack', 15),
  textMMBoldSBlack: { ...text('Kelson-Medium', 'secondaryBlack', 14), ...upper },

  largeButtonText: text('Kelson-Medium', 'white', 15),
  headerTitle: { ...text('Kelson-Medium', 'white', 14), paddingRight: 10 },
  textWhiteSmallTitle: text('Kelson-Medium', 'white', 13),
  tabTitle: text('Kelson-Medium', 'white', 13),
  statusLabelText: text('Kelson-Medium', 'white', 12),
  saveButtonText: { ...text('Kelson-Medium', 'white', 12), ...buttonLabel },

  text: text('PTSans-Regular', 'black', 13),
  smallText: text('PTSans-Regular', 'black', 12),
  smallerText: text('PTSans-Regular', 'black', 8),
  smallDescText: text('PTSans-Regular', 'darkGray', 11),
  descTextLight: text('PTSans-Regular', 'white', 13),
  smallDescTextLight: text('PTSans-Regular', 'white', 11),
  textMLBoldBlack: text('PTSans-Bold', 'secondaryBlack', 18),
} satisfies Styles

/**
 * The bar of buttons is taken out of the layout and lies over the bottom of its container, so it
 * takes no room from the content beneath. The font sizes here are fixed numbers and bypass
 * `responsiveFontSizes`.
 */
export const airportListStyles = {
  container: { flex: 1, backgroundColor: fixedPalette.lighterGray },
  depArrBtnsContainer: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    width: '100%',
    flexDirection: 'row',
    zIndex: 55,
    backgroundColor: fixedPalette.secondaryBlack,
  },
  depArrBtns: { ...centered, flex: 1, paddingTop: 1 },
  depArrBtnsText: { fontFamily: 'Kelson-Medium', fontSize: 10, ...upper },
  loadMore: {
    ...centered,
    width: 200,
    height: 33,
    alignSelf: 'center',
    borderWidth: 2,
    borderColor: fixedPalette.darkGray,
    marginVertical: 5,
  },
  errorText: { fontFamily: 'PTSans-Regular', fontSize: 15, color: fixedPalette.darkGray },
} satisfies Styles

/**
 * `point` has no place of its own: whoever uses it adds `top` and `left`, as the blips of the
 * map's logo do. Its radius of 10 is more than half its width of 4, which makes it round. The
 * shadow without an offset glows evenly on iOS, while `elevation` is for Android.
 */
export const headerStyles = {
  headerTitleStyle: { fontFamily: 'Kelson', fontSize: 16, color: fixedPalette.white },
  radar: { width: 45, height: 45, marginLeft: -7 },
  point: {
    position: 'absolute',
    width: 4,
    height: 4,
    borderRadius: 10,
    backgroundColor: 'rgba(184, 232, 77, 0.8)',
    shadowColor: '#B8E84D',
    shadowOpacity: 0.5,
    shadowRadius: 5,
    shadowOffset: { width: 0, height: 0 },
    elevation: 1,
  },
} satisfies Styles
