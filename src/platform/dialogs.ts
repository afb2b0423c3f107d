// biome-ignore lint/correctness/useReactNativePlatformComponents: toasts are shown on Android only
import { Alert, ToastAndroid } from 'react-native'
import type { Dialogs } from './capabilities'

export const dialogs: Dialogs = {
  alert: (title, message, buttons) => Alert.alert(title, message, buttons),
  toast: text => ToastAndroid.show(text, ToastAndroid.LONG),
}
