/*
 * Puts a shade and a logo at the top of the map while its controls are hidden. Both go through one
 * wrapper, which mounts its content 300 ms after the hiding and drops it as soon as the controls
 * return or a radio starts. Neither takes touches, so they reach the map beneath.
 */
import { type ReactNode, useEffect, useState } from 'react'
import Animated, { FadeIn } from 'react-native-reanimated'
import { StyleSheet } from 'react-native-unistyles'
import { BANNER } from '@/map/heights'
import { selectIsFetching } from '@/map/mapMarkersSlice'
import { useSelector } from '@/store/hooks'
import { Gradient } from '@/ui/layout/Gradient'
import { Logo } from '@/ui/MapLogo'

const AFTER_SLIDE = 300 // ms
const fadeIn = FadeIn.duration(200)

/** Shows something at the top of the full-screen map, unless the radio bar stands there. */
function Header({ children, centered }: { children: ReactNode; centered?: boolean }) {
  const isWanted = useSelector(({ settings, mapCards }) => mapCards.menuHide && !settings.vhf)
  const [isShown, setShown] = useState(false)
  useEffect(() => {
    if (!isWanted) return
    // To build it while the map's buttons slide away would make them jump.
    const timer = setTimeout(() => setShown(true), AFTER_SLIDE)
    // Runs when isWanted turns false and on unmount. A pending timer must not show the header
    // late, and the reset makes the next hiding wait its 300 ms anew.
    return () => {
      clearTimeout(timer)
      setShown(false)
    }
  }, [isWanted])
  // In the render where isWanted turns false, isShown is still true, as effects run later.
  if (!isWanted || !isShown) return null
  return (
    <Animated.View entering={fadeIn} style={centered ? styles.logo : styles.shade}>
      {children}
    </Animated.View>
  )
}

export const HeaderShade = () => (
  <Header>
    <Gradient {...BANNER} />
  </Header>
)

export const HeaderLogo = () => (
  <Header centered>
    <Logo isFetching={selectIsFetching} />
  </Header>
)

const styles = StyleSheet.create(theme => ({
  shade: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'none' },
  logo: { alignItems: 'center', paddingTop: theme.spacing.$3, pointerEvents: 'none' },
}))
