/*
 * Shows a panel with a top bar in a transparent system modal, above a backdrop that fills the
 * window. The layer that centres the panel takes no touches itself, so a tap beside the panel
 * reaches the backdrop. Backdrop, back button, default close action and the system's own request
 * all call `onClose`; the modal goes only when the caller turns `open` off.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native-unistyles'
import { t } from '@/i18n/i18n'
import { Modal as SystemModal } from '@/platform/modal'
import { Close } from '@/ui/icons/icons'
import { Flex } from '@/ui/layout/Flex'
import { ContextualMenuBackdrop } from '@/ui/menus/ContextualMenuBackdrop'
import type { ModalProps } from './Modal'
import { FloatingModalScrollView } from './ModalScrollView'
import { TopBar, type TopBarAction } from './TopBar'
import { TopBarShadowProvider } from './topBarShadow'

/**
 * An empty `topBarActions` leaves the bar without a close button, since the default stands in only
 * for undefined. Other modal props are spread last and can replace the fade.
 */
type FloatingModalProps = ModalProps & {
  /** Take the place of the action that closes the modal. */
  topBarActions?: TopBarAction[]
  topBarBackButton?: boolean
}

/** A panel that floats over the dimmed window. */
export function FloatingModal({
  open = false,
  onClose,
  title,
  label = String(title),
  shadow = false,
  topBarActions = [{ action: 'close', icon: Close, label: t('close'), onPress: onClose }],
  topBarBackButton = false,
  children,
  ...modalProps
}: FloatingModalProps) {
  // Set by the scroll view among the children, through the shadow provider; the bar has its shadow
  // when either this or `shadow` is true.
  const [isScrolled, setScrolled] = useState(false)
  return (
    <SystemModal
      transparent
      animationType="fade"
      aria-label={label}
      visible={open}
      onRequestClose={onClose}
      {...modalProps}
    >
      <ContextualMenuBackdrop onPress={onClose} style={styles.backdrop} />
      <Flex absoluteFill center pv="$10" ph="$4" pointerEvents="box-none">
        <Flex justify="center" style={styles.panel}>
          <Flex zIndex={1}>
            <TopBar
              type="modal"
              title={title}
              actions={topBarActions}
              backButton={topBarBackButton}
              onBackPress={onClose}
              shadow={isScrolled || shadow}
              style={styles.bar}
            />
          </Flex>
          <Flex flex={1}>
            <TopBarShadowProvider setTopBarShadow={setScrolled}>{children}</TopBarShadowProvider>
          </Flex>
        </Flex>
      </Flex>
    </SystemModal>
  )
}

FloatingModal.ScrollView = FloatingModalScrollView

/**
 * `overflow` cuts the bar and the content to the panel's rounded corners. `bar` is applied after
 * the top bar's own styles, so its 44 replaces their minimum of 48.
 */
const styles = StyleSheet.create(theme => ({
  backdrop: { backgroundColor: theme.colors.backdrop },
  panel: {
    maxWidth: '100%',
    height: '100%',
    alignSelf: 'center',
    overflow: 'hidden',
    borderRadius: theme.radius.sheet,
    backgroundColor: theme.colors.background,
  },
  bar: { minHeight: 44, paddingVertical: 0, paddingRight: theme.spacing.$1 },
}))
