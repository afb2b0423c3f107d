/*
 * A spinner that is small and green unless told otherwise; `style` is passed on as it is.
 */
import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native'
import { fixedPalette } from '@/ui/alwaysLight/palette'

type LoaderProps = Pick<ActivityIndicatorProps, 'color' | 'size' | 'style'>

export const Loader = ({ color = fixedPalette.logoGreen, size = 'small', style }: LoaderProps) => (
  <ActivityIndicator color={color} size={size} style={style} />
)
