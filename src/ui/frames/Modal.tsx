import { type ReactNode, useState } from 'react'
import type { ModalProps as SystemModalProps } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Modal as SystemModal } from '@/platform/modal'
import { Flex } from '@/ui/layout/Flex'
import { isIOS, isIphoneNotch } from '@/ui/screen'
import { ModalScrollView } from './ModalScrollView'
import { TopBar } from './TopBar'
import { TopBarShadowProvider } from './topBarShadow'

/** Screen readers name a modal by its title, and by a label where the title is more than a text. */
type ModalTitle = { title: string; label?: string } | { title?: ReactNode; label: string }

export type ModalProps = Omit<SystemModalProps, 'visible'> &
  ModalTitle & {
    open?: boolean
    /** Asks the caller to close the modal, which stays open until then. */
    onClose?(): void
    /** Keeps the top bar's shadow on while nothing is scrolled. */
    shadow?: boolean
  }

/** A page over everything else. */
export function Modal({
  open = false,
  onClose,
  title,
  label = String(title),
  shadow = false,
  children,
  ...modalProps
}: ModalProps) {
  const [isScrolled, setScrolled] = useState(false)
  return (
    <SystemModal aria-label={label} visible={open} onRequestClose={onClose} {...modalProps}>
      <Flex flex={1} style={styles.page}>
        <Flex zIndex={1}>
          <TopBar backButton onBackPress={onClose} title={title} actions={[]} shadow={isScrolled || shadow} />
        </Flex>
        <Flex flex={1}>
          <TopBarShadowProvider setTopBarShadow={setScrolled}>{children}</TopBarShadowProvider>
        </Flex>
      </Flex>
    </SystemModal>
  )
}

Modal.ScrollView = ModalScrollView

// A modal covers the system's bars too. Its top bar keeps clear of a notch by itself.
const styles = StyleSheet.create((theme, { insets }) => ({
  page: {
    paddingTop: isIphoneNotch ? 0 : insets.top,
    paddingLeft: insets.left,
    paddingRight: insets.right,
    paddingBottom: isIOS ? 0 : insets.bottom,
    backgroundColor: theme.colors.background,
  },
}))
