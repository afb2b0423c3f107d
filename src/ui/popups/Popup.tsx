/*
 * Draws a modal question or notice: a title, an optional text and a row of equally wide buttons.
 * It keeps no state, so a press or a system request to close only calls back, and the popup goes
 * when its owner changes `open` or unmounts it.
 */
import { isValidElement, type ReactNode } from 'react'
import { StyleSheet } from 'react-native-unistyles'
import { Modal } from '@/platform/modal'
import { Button, type ButtonProps } from '@/ui/buttons/Button'
import { Flex } from '@/ui/layout/Flex'
import { B2, H3 } from '@/ui/text/Type'
import type { ColorScalePath } from '@/ui/theme/colors'

export interface PopupButton extends Pick<ButtonProps, 'variant' | 'icon'> {
  /**
   * Serves as the React key too, so the buttons of one popup need different texts.
   */
  text: string
  onPress(): void
}

interface PopupProps {
  open: boolean
  title: string
  text?: ReactNode
  buttons?: PopupButton[]
  color?: ColorScalePath
  /** The system asks the popup to close: the back key, Escape in a browser. */
  onClose(): void
}

export function Popup({ open, title, text, buttons = [], color = 'primary', onClose }: PopupProps) {
  // A primary popup colours all its buttons primary. With another colour only a filled button
  // takes it, and a button without a variant turns gray like an outlined one.
  const colorOf = (variant?: ButtonProps['variant']) =>
    color === 'primary' || variant === 'filled' ? color : 'gray'
  return (
    <Modal
      transparent
      animationType="fade"
      role="alertdialog"
      aria-label={title}
      visible={open}
      onRequestClose={onClose}
    >
      <Flex absoluteFill center p="$8" style={styles.backdrop}>
        <Flex p="$6" gap="$8" style={styles.panel}>
          <Flex gap="$4">
            <H3 align="center">{title}</H3>
            {isValidElement(text) ? <Flex>{text}</Flex> : <B2 align="center">{text}</B2>}
          </Flex>
          <Flex row gap="$6">
            {buttons.map(({ text: label, ...button }) => (
              <Flex key={label} grow={1} basis={0}>
                <Button size="lg" color={colorOf(button.variant)} {...button}>
                  {label}
                </Button>
              </Flex>
            ))}
          </Flex>
        </Flex>
      </Flex>
    </Modal>
  )
}

const styles = StyleSheet.create(theme => ({
  backdrop: { backgroundColor: theme.colors.backdrop },
  panel: {
    backgroundColor: theme.colors.background,
    borderRadius: theme.radius.popup,
    // Wide windows would stretch a short question over the whole width.
    width: '100%',
    maxWidth: 440,
  },
}))
