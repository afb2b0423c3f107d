/*
 * Shows the report held in the store's weatherModal state in a dialog over a darkened screen.
 * Title, body and visibility come from there, and closing is a dispatch as well, so the component
 * has no state of its own. The kind of report is told by its fields: one with an intensity is
 * shown as a strike, any other as a restriction.
 */
import { TouchableOpacity, View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { t } from '@/i18n/i18n'
import { setWeatherModal } from '@/map/mapOptionsSlice'
import { Modal } from '@/platform/modal'
import { ScrollView } from '@/platform/scroll'
import { Text } from '@/platform/text'
import { dispatch } from '@/store/access'
import { useSelector } from '@/store/hooks'
import { CloseIcon } from '@/ui/alwaysLight/components/CloseIcon'
import { fixedPalette } from '@/ui/alwaysLight/palette'
import { commonStyles } from '@/ui/alwaysLight/styles'
import { RestrictionDetails, StrikeDetails } from './ReportDetails'

/**
 * Serves both the close button and the request to close that the system makes, such as the back
 * button on Android.
 */
const close = () => dispatch(setWeatherModal({ open: false }))

/** What a weather report says that was pressed on the map. */
export function WeatherModal() {
  // Title and body can be absent, so the label falls back to an empty text and the body part is
  // left out.
  const { open, title, body } = useSelector(state => state.mapOptions.weatherModal)
  return (
    <Modal transparent visible={open} aria-label={title ?? ''} onRequestClose={close}>
      <View style={styles.shade}>
        <ScrollView style={styles.scroll} contentContainerStyle={styles.box}>
          <View style={styles.header}>
            <Text role="heading" style={[commonStyles.titleBBlackText, styles.title]}>
              {title}
            </Text>
            <TouchableOpacity
              accessibilityRole="button"
              accessibilityLabel={t('close')}
              hitSlop={12}
              onPress={close}
            >
              <CloseIcon color={fixedPalette.white} />
            </TouchableOpacity>
          </View>
          {body && (
            <View style={styles.body}>
              {'intensity' in body ? (
                <StrikeDetails strike={body} />
              ) : (
                <RestrictionDetails restriction={body} />
              )}
            </View>
          )}
        </ScrollView>
      </View>
    </Modal>
  )
}

/**
 * The insets pad the shade, which keeps the box clear of notches and system bars while the dark
 * colour still reaches the edges. Without flexGrow 0 the scroll view would fill the height; with
 * it, a short report gives a small centred box and a long one scrolls.
 */
const styles = StyleSheet.create((_, { insets }) => ({
  shade: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingTop: insets.top,
    paddingRight: insets.right,
    paddingBottom: insets.bottom,
    paddingLeft: insets.left,
    backgroundColor: '#00000090',
  },
  scroll: { flexGrow: 0, margin: 15, maxWidth: 480 },
  box: {
    minWidth: 250,
    minHeight: 150,
    borderWidth: 1,
    borderColor: fixedPalette.darkGray,
    backgroundColor: fixedPalette.white,
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 10,
    backgroundColor: fixedPalette.darkGray,
  },
  title: { flex: 1, color: fixedPalette.white },
  body: { padding: 10 },
}))
