/*
 * Frames a page that shares the screen with the live map. Without a split view the upper half is a
 * see-through area that closes the page, and the lower half holds the content; with one the panel
 * takes the whole height. The content is an optional header followed by the children, in a scroll
 * view unless the page scrolls by itself.
 */
import { type ReactNode, useState } from 'react'
import { Pressable, View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { resetStackNavigation } from '@/core/navigation'
import { t } from '@/i18n/i18n'
import { ScrollView } from '@/platform/scroll'
import { fixedPalette } from '@/ui/alwaysLight/palette'
import { Close } from '@/ui/icons/icons'
import { isIOSHomeBar, isModeSplitView } from '@/ui/screen'
import { B1 } from '@/ui/text/Type'
import { mapScreenStyles } from './mapScreenStyles'

interface HeaderProps {
  icon?: ReactNode // white, up to 26 points
  title?: string
  headerControls?: ReactNode
}

/**
 * The header fields are optional, and the header is left out when none is given.
 */
interface MapTabViewProps extends HeaderProps {
  /** "no-scroll" for a body that scrolls by itself, such as a long list. */
  type?: 'scroll' | 'no-scroll'
  /**
   * Has no effect with "no-scroll", where there is no scroll view to take it.
   */
  scrollProps?: Omit<React.ComponentProps<typeof ScrollView>, 'children'>
  children: ReactNode
}

/** The frame of a page that leaves half of the live map in view; beside the map it fills the page column. */
export function MapTabView({ type = 'scroll', scrollProps, children, ...head }: MapTabViewProps) {
  // isModeSplitView is a plain call that React does not watch. The page asks again at each layout,
  // such as after a rotation, and an unchanged boolean costs no redraw.
  const [isBesideMap, setBesideMap] = useState(isModeSplitView() > 0)
  // An empty title counts as none, so it does not bring up a bare header line.
  const hasHeader = head.icon || head.title || head.headerControls
  // The header is part of the content: it scrolls away with a "scroll" page and stays above the
  // list of a "no-scroll" one.
  const content = (
    <>
      {hasHeader && <Header {...head} />}
      {children}
    </>
  )
  return (
    <View style={styles.page} onLayout={() => setBesideMap(isModeSplitView() > 0)}>
      {!isBesideMap && <CloseArea />}
      <View style={styles.panel}>
        {type === 'no-scroll' ? content : <ScrollView {...scrollProps}>{content}</ScrollView>}
      </View>
    </View>
  )
}

/** The map shows through, and a press anywhere returns to it. */
const CloseArea = () => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={t('close')}
    onPress={resetStackNavigation}
    style={styles.closeArea}
  >
    <View style={[mapScreenStyles.mapIconRight, styles.closeMark]}>
      <Close width={16} height={16} color={fixedPalette.white} />
    </View>
  </Pressable>
)

/**
 * The title is cut to one line and may shrink, so a long one does not push the controls off the
 * edge.
 */
const Header = ({ icon, title, headerControls }: HeaderProps) => (
  <View style={styles.header}>
    <View style={styles.title}>
      {!!icon && <View style={styles.icon}>{icon}</View>}
      <B1 bold heading={1} numberOfLines={1} style={styles.titleText}>
        {title}
      </B1>
    </View>
    {headerControls}
  </View>
)

/**
 * The close area and the panel both have flex 1, which gives each half of the page. When the close
 * area is not drawn, the same rule lets the panel fill it.
 */
const styles = StyleSheet.create(({ colors, spacing }) => ({
  page: { flex: 1 },
  closeArea: { flex: 1, alignItems: 'flex-end', justifyContent: 'flex-end', padding: 10 },
  closeMark: { width: 30, height: 30 },
  panel: { flex: 1, paddingBottom: isIOSHomeBar || 0, backgroundColor: colors.background },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.$2,
    paddingVertical: 10,
    paddingHorizontal: spacing.$4,
    borderTopWidth: 2,
    borderTopColor: colors.primary.$100,
  },
  title: { flexDirection: 'row', alignItems: 'center', gap: spacing.$2, flexShrink: 1 },
  titleText: { flexShrink: 1 },
  icon: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: colors.primary.$100,
  },
}))
