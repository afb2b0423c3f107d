/*
 * Draws the frame of the side menu and the kinds of entry that can stand in it. The frame puts a
 * logo above and the version below a scrolling middle, which takes whatever children the caller
 * composes. Both pressable entries go through Row, which sets the size of the icon, the spacing
 * and the look while pressed. Nothing here keeps state; what a press does is up to the caller.
 */
import type { ReactNode } from 'react'
import { Pressable, View } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { appInfo } from '@/core/appInfo'
import { capitalizeAllWords } from '@/i18n/capitalize'
import { t } from '@/i18n/i18n'
import { device } from '@/platform/device'
import { ScrollView } from '@/platform/scroll'
import type { IconComponent } from '@/ui/icons/glyph'
import * as icons from '@/ui/icons/icons'
import { Divider } from '@/ui/layout/Divider'
import { Flex } from '@/ui/layout/Flex'
import { isIOS } from '@/ui/screen'
import { B1, B2, Bt2, Bt3 } from '@/ui/text/Type'

export function SideMenu({ children }: { children: ReactNode }) {
  const { theme } = useUnistyles()
  return (
    <View style={styles.menu}>
      <Flex ph="$4">
        <icons.LogoNoIcon height={16} color={theme.colors.text.strong} />
      </Flex>
      <ScrollView style={styles.entries} contentContainerStyle={styles.rows}>
        {children}
      </ScrollView>
      <Flex ph="$4" pt="$3">
        <B2 weak>{`${t('version')} ${appInfo.version[device.os]} (${device.buildNumber})`}</B2>
      </Flex>
    </View>
  )
}

interface RowProps {
  icon: IconComponent
  /**
   * A plain entry passes 40, and the account 48, as it may hold two lines of text.
   */
  height: number
  onPress(): void
  children: ReactNode
}

/**
 * The icon is renamed with a capital, because JSX takes a lowercase tag for a built-in element
 * instead of the variable.
 */
function Row({ icon: Icon, height, onPress, children }: RowProps) {
  const { theme } = useUnistyles()
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={({ pressed }) => [styles.row, { height }, pressed && styles.pressed]}
    >
      <Icon width={24} height={24} color={theme.colors.text.strong} />
      {children}
    </Pressable>
  )
}

interface SideMenuItemProps {
  icon: IconComponent
  onPress(): void
  children: ReactNode
}

function SideMenuItem({ icon, onPress, children }: SideMenuItemProps) {
  return (
    <Row icon={icon} height={40} onPress={onPress}>
      <Bt2>{children}</Bt2>
    </Row>
  )
}

interface SideMenuAccountItemProps {
  isLoggedIn: boolean
  /**
   * Read only when logged in. Without it the upper line has no text, while the link to the account
   * still stands below.
   */
  userName?: string
  onPress(): void
}

function SideMenuAccountItem({ isLoggedIn, userName, onPress }: SideMenuAccountItemProps) {
  return (
    <Row icon={icons.Account} height={48} onPress={onPress}>
      {isLoggedIn ? (
        <Flex flex={1}>
          <B1 bold numberOfLines={1}>
            {userName}
          </B1>
          <Bt3 color="primary" decoration="underline">
            {t('myAccount')}
          </Bt3>
        </Flex>
      ) : (
        <Bt2>{capitalizeAllWords(t('signIn'))}</Bt2>
      )}
    </Row>
  )
}

/**
 * With children the divider gets space above and below; a bare line adds none of its own.
 */
function SideMenuDivider({ children }: { children?: ReactNode }) {
  return (
    <Flex pv={children ? '$2' : undefined}>
      <Divider padding="$4">{children}</Divider>
    </Flex>
  )
}

// The entries are not exported by themselves, so callers reach them as SideMenu.Item and the like.
SideMenu.Item = SideMenuItem
SideMenu.AccountItem = SideMenuAccountItem
SideMenu.Divider = SideMenuDivider

/**
 * Only iOS adds the insets here. A top inset of 47 there gives 47 plus $4, while other platforms
 * get $6 whatever their inset, as RootLayout pads the app for them.
 */
const styles = StyleSheet.create((theme, runtime) => ({
  menu: {
    flex: 1,
    paddingHorizontal: theme.spacing.$2,
    paddingTop: isIOS ? runtime.insets.top + theme.spacing.$4 : theme.spacing.$6,
    paddingBottom: theme.spacing.$4 + (isIOS ? runtime.insets.bottom : 0),
    backgroundColor: theme.colors.background,
    ...theme.shadows.$19,
  },
  entries: { flex: 1, marginTop: theme.spacing.$4 },
  rows: { gap: theme.spacing.$2, paddingVertical: theme.spacing.$2 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.spacing.$3,
    paddingHorizontal: theme.spacing.$4,
    borderRadius: theme.radius.button,
  },
  pressed: { backgroundColor: theme.colors.foreground.$15 },
}))
