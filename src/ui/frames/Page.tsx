import { type ReactNode, useState } from 'react'
import { StyleSheet } from 'react-native-unistyles'
import { Flex } from '@/ui/layout/Flex'
import { PageFlatList } from './PageFlatList'
import { PageScrollView } from './PageScrollView'
import { TopBar, type TopBarProps } from './TopBar'
import { TopBarShadowProvider } from './topBarShadow'

interface PageProps extends Pick<TopBarProps, 'title' | 'actions' | 'onBackPress'> {
  /** Keeps the top bar's shadow on while nothing is scrolled. */
  shadow?: boolean
  /** Stays above the content while that scrolls, such as a search field. */
  header?: ReactNode
  children?: ReactNode
}

/** The frame of a full page. */
export function Page({ shadow = false, header, children, ...bar }: PageProps) {
  const [isScrolled, setScrolled] = useState(false)
  const hasShadow = isScrolled || shadow
  return (
    <Flex flex={1} style={styles.page}>
      <Flex zIndex={1} style={!!header && styles.head(hasShadow)}>
        <TopBar backButton shadow={!header && hasShadow} {...bar} />
        {!!header && (
          <Flex ph="$4" pb="$3">
            {header}
          </Flex>
        )}
      </Flex>
      <Flex flex={1}>
        <TopBarShadowProvider setTopBarShadow={setScrolled}>{children}</TopBarShadowProvider>
      </Flex>
    </Flex>
  )
}

/** Stays below the content while that scrolls. */
function PageFooter({ children }: { children?: ReactNode }) {
  return (
    <Flex pt="$4" ph="$4" pb="$6" style={styles.footer}>
      {children}
    </Flex>
  )
}

Page.ScrollView = PageScrollView
Page.FlatList = PageFlatList
Page.Footer = PageFooter

const styles = StyleSheet.create(theme => ({
  page: { backgroundColor: theme.colors.background },
  head: (hasShadow: boolean) => ({
    backgroundColor: theme.colors.background,
    ...(hasShadow && theme.shadows.$5),
  }),
  footer: { backgroundColor: theme.colors.background, ...theme.shadows.$4 },
}))
