import type { MaterialTopTabNavigationOptions } from '@react-navigation/material-top-tabs'
import { UnistylesRuntime } from 'react-native-unistyles'
import type { IconComponent } from '@/ui/icons/glyph'
import { Bt2 } from '@/ui/text/Type'
import type { Theme } from '@/ui/theme/theme'
import { TabOption } from './TabOption'

export interface TabOptionEntry {
  /** The tab's route name. */
  name: string
  label?: string
  icon?: IconComponent
}

interface TabBarSettings extends MaterialTopTabNavigationOptions {
  routeName: string
  options: TabOptionEntry[]
  scrollable?: boolean
}

/** The settings that give a tab of any top-tab navigator the app's tab bar, in the given theme. */
export function tabBarOptions(
  { colors, typography }: Theme,
  { routeName, options, scrollable = true, lazy = false, swipeEnabled = true, ...others }: TabBarSettings,
): MaterialTopTabNavigationOptions {
  const option = options.find(({ name }) => name === routeName)
  return {
    tabBarAccessibilityLabel: option?.label || routeName,
    tabBarActiveTintColor: colors.primary.$100,
    tabBarInactiveTintColor: colors.background,
    tabBarIndicatorStyle: { height: 0 },
    tabBarStyle: {
      flexGrow: 0,
      backgroundColor: colors.background,
      borderBottomWidth: 1,
      borderBottomColor: colors.stroke.weak,
      elevation: 0,
      shadowOpacity: 0,
    },
    tabBarPressColor: colors.primary.$20,
    tabBarLabelStyle: { ...typography.text.bt2, color: colors.text.strong, marginHorizontal: 2 },
    // The labels have their own room at the sides: with more of it four tabs are too wide for a phone.
    tabBarItemStyle: scrollable
      ? { flexShrink: 1, width: 'auto', minWidth: 48, maxWidth: 200, paddingHorizontal: 0 }
      : undefined,
    tabBarAllowFontScaling: false,
    tabBarShowIcon: false,
    swipeEnabled,
    tabBarScrollEnabled: scrollable,
    lazy,
    tabBarLabel: ({ focused }) =>
      option ? (
        <TabOption label={option.label} icon={option.icon} active={focused} />
      ) : (
        <Bt2 allowFontScaling={false}>{routeName}</Bt2>
      ),
    ...others,
  }
}

/** The same in the theme in force. A component that calls it has to redraw when the theme changes. */
export const BuildTabBarScreenOptions = (settings: TabBarSettings) =>
  tabBarOptions(UnistylesRuntime.getTheme(), settings)
