import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs'
import { useRef } from 'react'
import { type LayoutRectangle, type ScrollView as ScrollList, View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { ScrollView } from '@/platform/scroll'
import type { KeyPress } from '@/ui/buttons/pressWithKey'
import { TabItem } from './TabItem'

const NEIGHBOUR = 60 // what shows of the tab before the chosen one

/** Gives any top-tab navigator the bar of `Tabs`. */
export const tabBar = (props: MaterialTopTabBarProps) => <TabBar {...props} />

function TabBar({ state, descriptors, jumpTo }: MaterialTopTabBarProps) {
  const { routes, index: current } = state
  const bar = useRef<ScrollList>(null)
  const tabs = useRef<(View | null)[]>([])
  const { tabBarStyle, tabBarScrollEnabled: isScrollable } = descriptors[routes[current]!.key]!.options
  const show = ({ x }: LayoutRectangle) => bar.current?.scrollTo({ x: Math.max(0, x - NEIGHBOUR) })

  // The arrow keys choose at once, as the pages stand ready beside each other.
  function changeTab(event: KeyPress) {
    const targets: Record<string, number> = {
      ArrowRight: current + 1,
      ArrowLeft: current - 1,
      Home: 0,
      End: -1,
    }
    const target = targets[event.key]
    if (target === undefined) return
    event.preventDefault()
    const next = routes.at(target % routes.length)!
    tabs.current[routes.indexOf(next)]?.focus()
    jumpTo(next.key)
  }

  const items = routes.map(({ key, name }, index) => (
    <TabItem
      key={key}
      ref={tab => {
        tabs.current[index] = tab
      }}
      name={name}
      options={descriptors[key]!.options}
      isActive={index === current}
      onPress={() => jumpTo(key)}
      onShow={isScrollable ? show : undefined}
    />
  ))
  const list = { role: 'tablist', onKeyDown: changeTab } as object
  return (
    <View style={tabBarStyle as object}>
      {isScrollable ? (
        <ScrollView
          ref={bar}
          horizontal
          showsHorizontalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.list}
        >
          <View {...list} style={styles.row}>
            {items}
          </View>
        </ScrollView>
      ) : (
        <View {...list} style={styles.row}>
          {items}
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexShrink: 1, flexDirection: 'row' },
  // Tabs that are a little too wide together become narrower; only what is wider still is scrolled.
  list: { _web: { maxWidth: '100%' } },
})
