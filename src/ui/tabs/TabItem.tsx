/*
 * Draws one tab and tells the bar where it lies once it is the active one. Its place comes from
 * layout and its active state from the parent, in either order, so both the effect and the layout
 * handler report, and whichever comes second has what it needs. Only the active tab is a stop for
 * the Tab key.
 */
import type { MaterialTopTabNavigationOptions } from '@react-navigation/material-top-tabs'
import { type Ref, useEffect, useEffectEvent, useRef } from 'react'
import { type LayoutRectangle, Pressable, StyleSheet, type View } from 'react-native'
import { TAB_HEIGHT, TAB_PADDING } from './TabOption'

interface TabItemProps {
  name: string
  options: MaterialTopTabNavigationOptions
  isActive: boolean
  onPress(): void
  /** The tab has become the active one, or has found its place as such. */
  onShow?(place: LayoutRectangle): void
  ref?: Ref<View>
}

export function TabItem({ name, options, isActive, onPress, onShow, ref }: TabItemProps) {
  const { tabBarLabel, tabBarAccessibilityLabel, tabBarItemStyle, tabBarPressColor } = options
  const place = useRef<LayoutRectangle>(undefined)
  // Does nothing before the first layout. As an effect event it calls the newest `onShow`, which
  // the bar makes anew in each render, without running the effect again for it.
  const show = useEffectEvent(() => place.current && onShow?.(place.current))
  useEffect(() => {
    if (isActive) show()
  }, [isActive])

  return (
    <Pressable
      ref={ref}
      role="tab"
      aria-label={tabBarAccessibilityLabel}
      aria-selected={isActive}
      tabIndex={isActive ? 0 : -1}
      onPress={onPress}
      onLayout={({ nativeEvent }) => {
        place.current = nativeEvent.layout
        // Also reports when the active tab is laid out anew, so the bar can follow it to its new
        // place.
        if (isActive) onShow?.(nativeEvent.layout)
      }}
      style={({ pressed }) => [
        styles.tab,
        (tabBarItemStyle as object) ?? styles.even,
        pressed && { backgroundColor: tabBarPressColor },
      ]}
    >
      {typeof tabBarLabel === 'function'
        ? tabBarLabel({ focused: isActive, color: '', children: name })
        : tabBarLabel}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  tab: { minHeight: TAB_HEIGHT, padding: TAB_PADDING, alignItems: 'center', justifyContent: 'center' },
  // A long label takes some of the room that the others leave.
  even: { flex: 1, minWidth: 'auto', paddingHorizontal: 0 },
})
