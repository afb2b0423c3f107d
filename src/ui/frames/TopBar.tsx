import type { ReactElement, ReactNode } from 'react'
import { type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { t } from '@/i18n/i18n'
import { TopBarButton } from '@/ui/buttons/TopBarButton'
import type { IconComponent } from '@/ui/icons/glyph'
import { ArrowLeft } from '@/ui/icons/icons'
import { Flex } from '@/ui/layout/Flex'
import type { MenuAction } from '@/ui/menus/menuAction'
import { isIOS, isIphoneNotch } from '@/ui/screen'
import { T3 } from '@/ui/text/Type'
import { useClosePage } from './ownPage'
import { SheetHandle } from './SheetHandle'
import { TopBarActionButton } from './TopBarActionButton'

export interface TopBarAction {
  /** Identifies the action: "close", "more-options". */
  action: string
  icon: IconComponent | ReactElement
  /** What a screen reader says. It speaks the action's name when this is missing. */
  label?: string
  color?: 'default' | 'primary'
  /** Of an action that switches something on and off. */
  active?: boolean
  disabled?: boolean
  onPress?(): void
  /** Opens a menu of these entries; `color`, `disabled` and `onPress` then mean nothing. */
  actions?: MenuAction[]
}

type BarType = 'page' | 'sheet' | 'modal'

export interface TopBarProps extends Omit<ViewProps, 'style'> {
  type?: BarType
  title?: ReactNode
  backButton?: boolean
  /** Takes the place of leaving the page. */
  onBackPress?(): void
  actions?: TopBarAction[]
  onAction?(action: TopBarAction): void
  shadow?: boolean
  style?: StyleProp<ViewStyle>
}

/** The title bar of a page, a sheet or a floating modal. */
export function TopBar({
  type = 'page',
  title,
  backButton = false,
  onBackPress,
  actions,
  onAction,
  shadow = false,
  style,
  ...viewProps
}: TopBarProps) {
  const closePage = useClosePage()
  return (
    <View {...viewProps} style={[styles.bar(type, shadow), style]}>
      <View style={type === 'page' && styles.belowNotch}>
        {type === 'sheet' && <SheetHandle />}
        <Flex row align="center" justify="space-between" gap="$2">
          <Flex row align="center" gap="$2" shrink={1} pl={backButton ? undefined : '$2'}>
            {backButton && (
              <Flex p="$2">
                <TopBarButton
                  icon={ArrowLeft}
                  accessibilityLabel={t('back')}
                  onPress={() => (onBackPress ?? closePage)()}
                />
              </Flex>
            )}
            <Flex grow={1} shrink={1}>
              <T3 role="heading" adjustsFontSizeToFit numberOfLines={1} style={styles.title}>
                {title}
              </T3>
            </Flex>
          </Flex>
          {actions && (
            <Flex row align="center" justify="end" grow={1}>
              {actions.map((action, index) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: actions may share a name.
                <Flex key={`${action.action}${index}`} p="$2">
                  <TopBarActionButton action={action} onAction={onAction} />
                </Flex>
              ))}
            </Flex>
          )}
        </Flex>
      </View>
    </View>
  )
}

const styles = StyleSheet.create(({ colors, radius, shadows, spacing }, runtime) => ({
  bar: (type: BarType, shadow: boolean) => ({
    minHeight: 48,
    padding: spacing.$2,
    backgroundColor: colors.background,
    ...(type === 'sheet' && { paddingTop: 0 }),
    ...(type !== 'page' && { borderTopLeftRadius: radius.sheet, borderTopRightRadius: radius.sheet }),
    ...(shadow && shadows.$5),
  }),
  // Elsewhere the app's root keeps clear of the system's bars.
  belowNotch: { paddingTop: isIphoneNotch ? runtime.insets.top : 0 },
  // The line is cut at its edges, and Indian letters reach below it.
  title: { flexShrink: 1, marginTop: isIOS ? 3 : 0, paddingVertical: 3 },
}))
