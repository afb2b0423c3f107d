import { useIsFocused } from '@react-navigation/native'
import { type ReactNode, useEffect, useMemo, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { FadeIn } from 'react-native-reanimated'
import { shallowEqual } from 'react-redux'
import { closePage, isStackOpen } from '@/core/navigation'
import { discardHistory } from '@/history/historySlice'
import { covered } from '@/platform/covered'
import { keyboardFocus } from '@/platform/focus'
import { dispatch } from '@/store/access'
import { type Fault, FaultBoundary } from '@/ui/frames/FaultBoundary'
import { OwnPageContext, useClosePage } from '@/ui/frames/ownPage'
import { Page } from '@/ui/frames/Page'
import { useBack } from '@/ui/useBack'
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

interface PageLayoutProps {
  route: { key: string; name: string; params?: object }
  children: ReactNode
}

/** What surrounds every page. One below another is out of the keyboard's reach. */
export function PageLayout({ route: { key, name, params }, children }: PageLayoutProps) {
  const isOnTop = useIsFocused()
  const version = useVersion(params)
  const page = useMemo(() => ({ key, close: () => closePage(key) }), [key])
  const isMap = name === 'Empty'
  const area = useRef<View>(null)
  useEffect(() => {
    if (!isMap) return keyboardFocus.enter(area.current!, { isModal: false })
  }, [isMap])
  return (
    <OwnPageContext value={page}>
      <View ref={area} {...covered(!isOnTop)} tabIndex={isMap ? undefined : -1} style={styles.area}>
        {/* First, for back closes what opens with the page before the page itself. */}
        {!isMap && <BackCloses isOnTop={isOnTop} isLeft={name === 'FlightFeed'} />}
        <Animated.View key={version} entering={fadeIn} style={styles.page}>
          <FaultBoundary forget={() => forget(params)} notice={notice}>
            {children}
          </FaultBoundary>
        </Animated.View>
      </View>
    </OwnPageContext>
  )
}

interface BackClosesProps {
  isOnTop: boolean
  /** Also where the app has started with it. The pages of the first start have to be answered. */
  isLeft: boolean
}

function BackCloses({ isOnTop, isLeft }: BackClosesProps) {
  const close = useClosePage()
  useBack(true, () => isOnTop && (isLeft || isStackOpen()) && close())
  return null
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  area: { flex: 1, outlineWidth: 0, boxShadow: 'none' }, // no ring around all of a page
})
