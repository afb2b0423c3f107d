import { useIsFocused } from '@react-navigation/native'
import { type ReactNode, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { FadeIn } from 'react-native-reanimated'
import { shallowEqual } from 'react-redux'
import { discardHistory } from '@/history/historySlice'
import { dispatch } from '@/store/access'
import { type Fault, FaultBoundary } from '@/ui/frames/FaultBoundary'
import { Page } from '@/ui/frames/Page'
import { FaultNotice } from './FaultNotice'

// Browsers know no page transitions of their own.
const fadeIn = FadeIn.duration(180)

// A page loads its data when it mounts, so a page on top that gets other params starts anew.
function useVersion(params?: object) {
  const [shown, setShown] = useState({ params, version: 0 })
  if (!shallowEqual(shown.params, params)) setShown({ params, version: shown.version + 1 })
  return shown.version
}

/** What is remembered of the page's subject may be what it cannot draw. */
function forget(params: object = {}) {
  for (const param of Object.values(params)) if (typeof param === 'string') dispatch(discardHistory(param))
}

const notice = (fault: Fault) => (
  <Page>
    <FaultNotice {...fault} />
  </Page>
)

/** What surrounds every page. One below another is out of the keyboard's reach. */
export function PageLayout({ params, children }: { params?: object; children: ReactNode }) {
  const isOnTop = useIsFocused()
  const version = useVersion(params)
  return (
    <View inert={!isOnTop} style={styles.page}>
      <Animated.View key={version} entering={fadeIn} style={styles.page}>
        <FaultBoundary forget={() => forget(params)} notice={notice}>
          {children}
        </FaultBoundary>
      </Animated.View>
    </View>
  )
}

const styles = StyleSheet.create({ page: { flex: 1 } })
