/*
 * Draws the round close button of the snackbar and hands the focus back when it is used. On focus
 * it notes which element had the focus before; a press, or Escape while the button has the focus,
 * runs `onPress` and then focuses that element again.
 */
import { useRef } from 'react'
import { Pressable } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { t } from '@/i18n/i18n'
import { hitSlop, roundArea } from '@/ui/buttons/touchArea'
import type { IconComponent } from '@/ui/icons/glyph'
import { Close } from '@/ui/icons/icons'

interface SnackbarCloseButtonProps {
  disabled?: boolean
  icon?: IconComponent
  onPress?(): void
}

interface Focusable {
  focus(): void
}

/**
 * Feeds both the round area and the touch margin, so the two change together.
 */
const size = 40

export function SnackbarCloseButton({
  disabled = false,
  icon: Glyph = Close,
  onPress,
}: SnackbarCloseButtonProps) {
  const { colors } = useUnistyles().theme
  const focusOrigin = useRef<Focusable>(undefined)

  // The button goes with its press, and the focus of a browser would go with it.
  function press() {
    onPress?.()
    // Nothing happens if the button never got the focus or no element had it before.
    focusOrigin.current?.focus()
  }
  const keyboard = {
    onFocus(event: { relatedTarget?: Focusable }) {
      focusOrigin.current = event.relatedTarget
    },
    onKeyUp(event: { key: string; stopPropagation(): void }) {
      if (event.key !== 'Escape') return
      // Keeps handlers further up from acting on the same Escape.
      event.stopPropagation()
      press()
    },
  }
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={t('close')}
      disabled={disabled}
      hitSlop={hitSlop(size)}
      {...(keyboard as object)}
      onPress={press}
      style={({ pressed }) => [styles.area, pressed && !disabled && styles.pressed]}
    >
      <Glyph width={24} height={24} color={disabled ? colors.stroke.strong : colors.light} />
    </Pressable>
  )
}

const styles = StyleSheet.create(({ colors }) => ({
  area: roundArea(size),
  pressed: { backgroundColor: colors.stroke.strong },
}))
