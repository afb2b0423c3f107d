import { useIsFocused } from '@react-navigation/native'
import { type ReactNode, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { FadeIn } from 'react-native-reanimated'
import { shallowEqual } from 'react-redux'
import { Page } from '@/ui/frames/Page'
import { FaultBoundary } from './FaultBoundary'

// Browsers know no page transitions of their own.
const fadeIn = FadeIn.duration(180)

// A page loads its data when it mounts, so a page on top that gets other params starts anew.
function useVersion(params?: object) {
  const [shown, setShown] = useState({ params, version: 0 })
  if (!shallowEqual(shown.params, params)) setShown({ params, version: shown.version + 1 })
  return shown.version
}

/** What surrounds every page. One below another is out of the keyboard's reach. */
export function PageLayout({ params, children }: { params?: object; children: ReactNode }) {
  const isOnTop = useIsFocused()
  const version = useVersion(params)
  return (
    <View {...{ inert: !isOnTop }} style={styles.page}>
      <Animated.View key={version} entering={fadeIn} style={styles.page}>
        <FaultBoundary frame={Page}>{children}</FaultBoundary>
      </Animated.View>
    </View>
  )
}

const styles = StyleSheet.create({ page: { flex: 1 } })
