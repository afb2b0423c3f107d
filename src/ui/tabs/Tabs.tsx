import {
  createMaterialTopTabNavigator,
  type MaterialTopTabNavigationOptions,
} from '@react-navigation/material-top-tabs'
import { NavigationContainer, NavigationIndependentTree, useIsFocused } from '@react-navigation/native'
import { Children, isValidElement, type ReactElement, type ReactNode } from 'react'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { covered } from '@/platform/covered'
import { TopBarShadowProvider } from '@/ui/frames/topBarShadow'
import { Flex } from '@/ui/layout/Flex'
import { tabBar } from './TabBar'
import { type TabOptionEntry, tabBarOptions } from './tabBarOptions'

const Navigator = createMaterialTopTabNavigator()

interface TabsProps {
  children: ReactNode
  /** The name of the tab shown first. */
  initialTab?: string
  disableSwipe?: boolean
  /** Each tab is as wide as its label, and the bar scrolls sideways. */
  scrollable?: boolean
  /** Builds each page when its tab is first shown, for pages that ask a server or hold much. */
  lazy?: boolean
  /** Another look of the tab bar, for screens with colours of their own. */
  look?: MaterialTopTabNavigationOptions
}

/** Pages under a tab bar, apart from the app's page stack. */
export function Tabs({
  children,
  initialTab,
  disableSwipe = false,
  scrollable = false,
  lazy = false,
  look,
}: TabsProps) {
  const { theme } = useUnistyles()
  const pages = Children.toArray(children).filter((child): child is ReactElement<TabProps> =>
    isValidElement(child),
  )
  const options = pages.map(({ props: { name, label, icon } }) => ({ name, label, icon }))
  return (
    <NavigationIndependentTree>
      <NavigationContainer documentTitle={{ enabled: false }}>
        <Flex grow={1} shrink={1}>
          <Navigator.Navigator
            initialRouteName={initialTab}
            backBehavior="none"
            tabBar={tabBar}
            screenOptions={({ route }) =>
              tabBarOptions(theme, {
                routeName: route.name,
                options,
                scrollable,
                lazy,
                swipeEnabled: !disableSwipe,
                sceneStyle: { backgroundColor: theme.colors.background },
                ...look,
              })
            }
          >
            {pages.map(page => (
              <Navigator.Screen key={page.props.name} name={page.props.name}>
                {() => page}
              </Navigator.Screen>
            ))}
          </Navigator.Navigator>
        </Flex>
      </NavigationContainer>
    </NavigationIndependentTree>
  )
}

interface TabProps extends TabOptionEntry {
  children?: ReactNode
}

/** `Tabs` makes the tab bar of its name, label and icon. */
function Tab({ name, label = name, children }: TabProps) {
  const isShown = useIsFocused()
  return (
    <Flex
      grow={1}
      shrink={1}
      role="tabpanel"
      aria-label={label}
      // The pages beside it are out of the keyboard's reach.
      {...covered(!isShown)}
      style={styles.page}
    >
      <TopBarShadowProvider setTopBarShadow={noShadow}>{children}</TopBarShadowProvider>
    </Flex>
  )
}

// The tab bar stands between the top bar and what scrolls.
const noShadow = () => {}

Tabs.Tab = Tab

const styles = StyleSheet.create(theme => ({
  page: {
    backgroundColor: theme.colors.background,
    // A browser would take a swipe to the tab before for one to the page before.
    _web: { touchAction: 'pan-y pinch-zoom' },
  },
}))
