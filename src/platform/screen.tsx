import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake'
import { lockAsync, OrientationLock } from 'expo-screen-orientation'
import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen'
import { StatusBar as SystemStatusBar } from 'react-native'
import type { ScreenControl, StatusBarProps } from './capabilities'

const ignore = () => {}

preventAutoHideAsync().catch(ignore)

export const screen: ScreenControl = {
  hideSplash() {
    hideAsync().catch(ignore)
  },
  keepAwake(on) {
    const change = on ? activateKeepAwakeAsync() : deactivateKeepAwake()
    change.catch(ignore)
  },
  lockOrientation(lock) {
    lockAsync(lock === 'portrait' ? OrientationLock.PORTRAIT_UP : OrientationLock.ALL).catch(ignore)
  },
  setStatusBarHidden: hidden => SystemStatusBar.setHidden(hidden, 'slide'),
  setStatusBarTranslucent: translucent => SystemStatusBar.setTranslucent(translucent),
}

export function StatusBar(props: StatusBarProps) {
  return <SystemStatusBar animated showHideTransition="slide" {...props} />
}
