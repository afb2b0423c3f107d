/*
 * Shows the platform's activity indicator in a theme colour, which is resolved to a plain colour
 * value first; without a size the indicator uses its own default.
 */
import { ActivityIndicator, type StyleProp, type ViewStyle } from 'react-native'
import { useUnistyles } from 'react-native-unistyles'
import { type ColorPath, colorToHexCode } from '@/ui/theme/colors'

interface LoaderProps {
  color?: ColorPath
  size?: 'small' | 'large' | number
  style?: StyleProp<ViewStyle>
}

export function Loader({ color = 'primary', size, style }: LoaderProps) {
  const { colors } = useUnistyles().theme
  return <ActivityIndicator color={colorToHexCode(colors, color)} size={size} style={style} />
}
