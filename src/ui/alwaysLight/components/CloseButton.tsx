import MaterialIcons from '@expo/vector-icons/MaterialIcons'
import { type StyleProp, TouchableOpacity, type ViewStyle } from 'react-native'
import { t } from '@/i18n/i18n'
import { fixedPalette } from '@/ui/alwaysLight/palette'

interface CloseButtonProps {
  onPress(): void
  size?: number
  color?: string
  style?: StyleProp<ViewStyle>
}

export const CloseButton = ({ onPress, size = 22, color = fixedPalette.black, style }: CloseButtonProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={t('close')}
    onPress={() => onPress()}
    style={[{ alignSelf: 'center', paddingHorizontal: 15, zIndex: 2 }, style]}
  >
    <MaterialIcons name="close" size={size} color={color} />
  </TouchableOpacity>
)
