import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'
import { isIOS } from '@/ui/screen'

/** The same for every page: it draws its own top bar and lets the map show through beside itself. */
export const pageOptions = (width: number | '100%'): NativeStackNavigationOptions => ({
  headerShown: false,
  animation: 'fade',
  presentation: isIOS ? 'card' : 'transparentModal',
  // Since iOS 26 a swipe anywhere would close the page, also one that moves its map, a slider or photos.
  fullScreenGestureEnabled: false,
  contentStyle: { backgroundColor: 'transparent', width },
})
