/*
 * Lays out a title bar with a way back on the left, then the title, then up to three things on the
 * right: filter, custom button and a node of the caller's. The props decide which of them appear.
 * The bar's height depends on the notch and the rotation, which are checked again after each
 * layout.
 */
import { type ReactNode, useState } from 'react'
import { TouchableOpacity, View } from 'react-native'
import { t } from '@/i18n/i18n'
import { inCapitals } from '@/i18n/inCapitals'
import { Text } from '@/platform/text'
import { fixedPalette } from '@/ui/alwaysLight/palette'
import { headerStyles } from '@/ui/alwaysLight/styles'
import { useClosePage } from '@/ui/frames/ownPage'
import type { IconComponent } from '@/ui/icons/glyph'
import { ArrowLeftBold, CloseBold, FilterList, Settings } from '@/ui/icons/icons'
import { isIphoneNotch, isPortrait } from '@/ui/screen'
import type { HexColor } from '@/ui/theme/colors'

interface DrawerPageHeaderProps {
  /**
   * A string is set in capitals as a one-line heading; any other node is drawn as it is.
   */
  title?: ReactNode
  /** Without a back button. */
  isSecondaryType?: boolean
  /**
   * Also decides what a screen reader says: "close" for `CloseBold`, "back" for any other icon.
   */
  backIcon?: IconComponent
  /** Takes the place of leaving the page. */
  backHandler?(): void
  /**
   * This shows the filter button; `filterHandler` alone doesn't.
   */
  hasFilter?: boolean
  filterHandler?(): void
  /**
   * Changes the icon's colour, nothing else.
   */
  isFilterActive?: boolean
  /**
   * Its presence shows the custom button; without it the icon and the label have no effect.
   */
  customButtonAction?(): void
  customButtonIcon?: IconComponent
  /** What a screen reader says of the custom button. */
  customButtonLabel?: string
  /**
   * Comes last in the bar and doesn't depend on `customButtonAction`.
   */
  customButton?: ReactNode
}

/**
 * A function, because the orientation must be asked anew after each turn.
 */
const liesBelowNotch = () => isIphoneNotch && isPortrait()

/** The title bar of pages that stay light in both themes. */
export function DrawerPageHeader({
  title,
  isSecondaryType = false,
  backIcon: BackIcon = ArrowLeftBold,
  backHandler,
  hasFilter = false,
  filterHandler,
  isFilterActive = false,
  customButtonAction,
  customButtonIcon = Settings,
  customButtonLabel = t('settings'),
  customButton,
}: DrawerPageHeaderProps) {
  // Called even when `backHandler` is given, since hooks must run in every render.
  const closePage = useClosePage()
  // Handed over uncalled, so that React asks it for the first render only.
  const [isBelowNotch, setBelowNotch] = useState(liesBelowNotch)
  // While the bar is laid out the window may not have turned yet.
  const followRotation = () => setTimeout(() => setBelowNotch(liesBelowNotch()), 1)

  // Below a notch the bar is 100 high with 40 of padding on top, which leaves the same 60 for its
  // content as elsewhere. A change of height causes another layout, but that one sets the same
  // value again, so it ends there.
  return (
    <View
      onLayout={followRotation}
      style={{
        flexDirection: 'row',
        alignItems: 'center',
        width: '100%',
        height: isBelowNotch ? 100 : 60,
        paddingTop: isBelowNotch ? 40 : 0,
        paddingLeft: 20,
        backgroundColor: fixedPalette.black,
      }}
    >
      <View style={{ flexGrow: 1, flexShrink: 1, flexDirection: 'row', alignItems: 'center' }}>
        {!isSecondaryType && (
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={t(BackIcon === CloseBold ? 'close' : 'back')}
            onPress={() => (backHandler ?? closePage)()}
            style={{ paddingVertical: 10, paddingRight: 10, marginRight: 10 }}
          >
            <BackIcon width={22} color={fixedPalette.white} />
          </TouchableOpacity>
        )}
        {typeof title === 'string' ? (
          <Text role="heading" numberOfLines={1} style={[headerStyles.headerTitleStyle, { flexShrink: 1 }]}>
            {inCapitals(title)}
          </Text>
        ) : (
          title
        )}
      </View>
      {hasFilter && (
        <BarButton
          icon={FilterList}
          label={t('filters')}
          color={isFilterActive ? fixedPalette.logoGreen : fixedPalette.white}
          onPress={filterHandler}
        />
      )}
      {customButtonAction && (
        <BarButton icon={customButtonIcon} label={customButtonLabel} onPress={customButtonAction} />
      )}
      {customButton}
    </View>
  )
}

interface BarButtonProps {
  icon: IconComponent
  label: string
  color?: HexColor
  onPress?(): void
}

/**
 * Without `onPress` the button is still drawn, and a press does nothing. The slop lets it react to
 * touches up to 12 above and below its own area.
 */
const BarButton = ({ icon: Icon, label, color = fixedPalette.white, onPress }: BarButtonProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={label}
    hitSlop={{ top: 12, bottom: 12 }}
    onPress={() => onPress?.()}
    style={{ justifyContent: 'center', marginLeft: 'auto', paddingHorizontal: 20 }}
  >
    <Icon width={20} color={color} />
  </TouchableOpacity>
)
