/*
 * Shows a message as an alert, with a cross to close it and room for a button below. Closing is
 * remembered in the box itself, and the owner is told through `clearError`.
 */
import { type ReactNode, useState } from 'react'
import { type StyleProp, type TextStyle, TouchableOpacity, View } from 'react-native'
import { t } from '@/i18n/i18n'
import { Text } from '@/platform/text'
import { fixedPalette } from '@/ui/alwaysLight/palette'
import { commonStyles } from '@/ui/alwaysLight/styles'
import { CloseIcon } from './CloseIcon'

interface ErrorBoxProps {
  children?: ReactNode
  /** Called once the user has closed the box. It stays hidden until its owner makes a new one. */
  clearError?(): void
  /**
   * Leaves out the cross, so only the owner can take the box away.
   */
  dontClose?: boolean
  button?: ReactNode
  /** Goes to the box and to its message. */
  style?: StyleProp<TextStyle>
}

export function ErrorBox({ children, clearError, dontClose = false, button, style }: ErrorBoxProps) {
  const [isClosed, setClosed] = useState(false)
  // Must stay below `useState`, as hooks may not be skipped. New children don't reopen a closed
  // box; a new `key` does.
  if (isClosed) return null

  // Hides the box even if no `clearError` is given.
  function close() {
    setClosed(true)
    clearError?.()
  }

  // `style` comes last in both places, so a padding in it applies twice, around the message and
  // around the box.
  return (
    <View
      role="alert"
      style={[{ alignItems: 'flex-start', padding: 20, backgroundColor: 'indianred' }, style]}
    >
      <View style={{ flexDirection: 'row', flexShrink: 1 }}>
        {!dontClose && (
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={t('close')}
            hitSlop={14}
            onPress={close}
            style={{ paddingRight: 15 }}
          >
            <CloseIcon color={fixedPalette.white} />
          </TouchableOpacity>
        )}
        <Text style={[commonStyles.smallText, { paddingRight: 20, color: fixedPalette.white }, style]}>
          {children}
        </Text>
      </View>
      {button}
    </View>
  )
}
