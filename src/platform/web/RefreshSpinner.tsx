/*
 * Draws the pull-to-refresh disc for a list on the web. `watchPull` reports the distance pulled,
 * which is kept as state and sets the disc's height, opacity and rotation. Once `refreshing` is
 * true the disc stays fully down and its indicator turns, whatever the pull. With neither a pull
 * nor a refresh, nothing is drawn.
 */
import { type RefObject, useEffect, useEffectEvent, useState } from 'react'
import { ActivityIndicator, type RefreshControlProps, StyleSheet, View } from 'react-native'
import { appearance } from '@/platform/appearance'
import { watchPull } from './pull'

const SIZE = 40
/**
 * The pull, in pixels, at which the disc is fully down and opaque; pulling further only rotates
 * it.
 */
const LOWEST = 80

interface Props extends RefreshControlProps {
  list: RefObject<HTMLElement | null>
}

/** A disc that comes down over the top of the list with the pull, and turns until the list is fresh. */
export function RefreshSpinner({ list, refreshing, onRefresh, enabled = true, ...look }: Props) {
  const [pulled, setPulled] = useState(0)
  const dark = appearance.useThemeName() === 'dark'
  // An effect event sees the latest `refreshing` and `onRefresh` without the effect having to
  // watch the list anew. A pull during a running refresh asks for no second one.
  const refresh = useEffectEvent(() => {
    if (!refreshing) onRefresh?.()
  })
  useEffect(() => {
    // What `watchPull` returns serves as the effect's cleanup, run when `enabled` or `list`
    // changes and on unmounting.
    if (enabled && list.current) return watchPull(list.current, { onPull: setPulled, onRefresh: refresh })
  }, [enabled, list])

  if (!refreshing && !pulled) return null
  const { offsetTop = 0 } = list.current ?? {}
  // A list that refreshes from the start is not there yet when this is first drawn.
  const middle = list.current ? list.current.offsetLeft + list.current.offsetWidth / 2 : '50%'
  const share = refreshing ? 1 : Math.min(pulled / LOWEST, 1)
  // Without offsets, the disc starts at -40, just above the list's edge. A pull of 40 gives a
  // share of 0.5 and a top of 0.5 * 56 - 40 = -12; from 80 on it rests at 16.
  const top = offsetTop + (look.progressViewOffset ?? 0) + share * (SIZE + 16) - SIZE
  const background = look.progressBackgroundColor ?? (dark ? '#2b342e' : '#ffffff')
  return (
    <View pointerEvents="none" style={[styles.disc, { top, left: middle, opacity: share }]}>
      <View
        style={[styles.face, { backgroundColor: background, transform: [{ rotate: `${pulled * 3}deg` }] }]}
      >
        <ActivityIndicator
          animating={refreshing}
          hidesWhenStopped={false}
          size={24}
          color={look.tintColor ?? look.colors?.[0] ?? (dark ? '#6fd08f' : '#128737')}
        />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  disc: { position: 'absolute', zIndex: 1, width: SIZE, height: SIZE, marginLeft: -SIZE / 2 },
  face: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SIZE / 2,
    boxShadow: '0 2px 8px #0004',
  },
})
