/*
 * Draws the alert that the store holds under mapCards, and nothing while there is none. A text for
 * the cancel button turns a notice with one button into a question with two. The buttons, the
 * backdrop and the close request of the modal all end in close, which dispatches hideAlert; only
 * the buttons can run an action of the caller before it.
 */
import { Pressable, StyleSheet, View } from 'react-native'
import { hideAlert } from '@/core/alert'
import { t } from '@/i18n/i18n'
import { inCapitals } from '@/i18n/inCapitals'
import { Modal } from '@/platform/modal'
import { Text } from '@/platform/text'
import { dispatch } from '@/store/access'
import { useSelector } from '@/store/hooks'
import { fixedPalette } from '@/ui/alwaysLight/palette'
import { commonStyles } from '@/ui/alwaysLight/styles'
import { responsiveFontSizes } from '@/ui/theme/fontSizes'

/** The short notices and yes-or-no questions of the whole app. */
export function AppAlertDialog() {
  const alert = useSelector(state => state.mapCards.alert)
  const close = () => dispatch(hideAlert())
  if (!alert) return null

  // An empty cancel text counts as none, and the alert is then a notice.
  const asks = !!alert.cancelButtonText
  // A question that names no type gets "danger", a notice "success". The default stands in for
  // undefined only.
  const { title, message, primaryButtonType = asks ? 'danger' : 'success' } = alert
  const textAlign = alert.textAlign ?? (asks ? 'center' : 'auto')
  // Builds the handler while drawing; the inner function runs on the press. The action comes first
  // and is not awaited: if it throws, close is not reached and the alert stays.
  const press = (action?: () => void) => () => {
    action?.()
    close()
  }

  return (
    <Modal visible transparent onRequestClose={close}>
      <View style={styles.window}>
        <View role="alertdialog" aria-modal aria-label={title} style={styles.box}>
          {!!title && (
            <Text style={[commonStyles.textMLBoldBlack, styles.title, { textAlign }]}>{title}</Text>
          )}
          {typeof message === 'string' ? (
            <Text style={[commonStyles.text, { textAlign }]}>{message}</Text>
          ) : (
            message
          )}
          <View style={styles.buttons}>
            {asks && (
              <AlertButton
                label={alert.cancelButtonText!}
                look="cancel"
                onPress={press(alert.cancelButtonOnPress)}
              />
            )}
            <AlertButton
              label={alert.buttonText || inCapitals(t('ok'))}
              look={primaryButtonType === 'danger' ? 'danger' : 'success'}
              onPress={press(alert.primaryButtonOnPress)}
            />
          </View>
        </View>
        {/* Behind the box, but after it: a browser gives the focus to what comes first. */}
        <Pressable style={styles.backdrop} onPress={close} tabIndex={-1} />
      </View>
    </Modal>
  )
}

/**
 * Each pair holds the style of the box, then that of its text. The keys are also the values that
 * "look" accepts.
 */
const looks = {
  success: [commonStyles.saveButton, commonStyles.saveButtonText],
  danger: [commonStyles.deleteButton, commonStyles.saveButtonText],
  cancel: [commonStyles.cancelButton, commonStyles.saveButtonTextBlack],
} as const

interface AlertButtonProps {
  label: string
  look: keyof typeof looks
  onPress(): void
}

/**
 * The shared styles come last in both lists, so their padding and font size win over those of the
 * look.
 */
function AlertButton({ label, look, onPress }: AlertButtonProps) {
  const [box, text] = looks[look]
  return (
    <Pressable role="button" onPress={onPress} style={[box, styles.button]}>
      <Text style={[text, styles.label]}>{label}</Text>
    </Pressable>
  )
}

/**
 * The zIndex of the box keeps it above the backdrop, which is drawn after it and would otherwise
 * cover its buttons. With flex 1 two buttons share the row evenly, and a single one fills it.
 */
const styles = StyleSheet.create({
  window: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 50 },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0,0,0,0.6)' },
  box: { zIndex: 1, width: '100%', maxWidth: 400, padding: 20, backgroundColor: fixedPalette.white },
  title: { marginBottom: 10 },
  buttons: { flexDirection: 'row', gap: 20, marginTop: 20 },
  button: { flex: 1, paddingVertical: 8 },
  label: { fontSize: responsiveFontSizes[11] },
})
