/*
 * A pressable cross with a spoken label.
 */
import { type StyleProp, TouchableOpacity, type ViewStyle } from 'react-native'
import { t } from '@/i18n/i18n'
import { fixedPalette } from '@/ui/alwaysLight/palette'
import { CloseBold } from '@/ui/icons/icons'
import type { HexColor } from '@/ui/theme/colors'

interface CloseButtonProps {
  onPress(): void
  /**
   * The icon's width; the padding of 15 on either side comes on top.
   */
  size?: number
  color?: HexColor
  /**
   * Merged last, so it can replace the button's own alignment and padding.
   */
  style?: StyleProp<ViewStyle>
}

/**
 * `onPress` is called without the press event.
 */
export const CloseButton = ({ onPress, size = 22, color = fixedPalette.black, style }: CloseButtonProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={t('close')}
    onPress={() => onPress()}
    style={[{ alignSelf: 'center', paddingHorizontal: 15, zIndex: 2 }, style]}
  >
    <CloseBold width={size} color={color} />
  </TouchableOpacity>
)
