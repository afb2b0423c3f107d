import type { ReactElement, ReactNode } from 'react'
import type { StyleProp, ViewProps, ViewStyle } from 'react-native'
import type { IconComponent } from '@/ui/icons/glyph'
import type { MenuAction } from '@/ui/menus/menuAction'

export interface TopBarAction {
  /** Identifies the action: "close", "more-options". */
  action: string
  icon: IconComponent | ReactElement
  /** What a screen reader says. It speaks the action's name when this is missing. */
  label?: string
  color?: 'default' | 'primary'
  disabled?: boolean
  onPress?(): void
  /** Opens a menu of these entries; `color`, `disabled` and `onPress` then mean nothing. */
  actions?: MenuAction[]
}

export interface TopBarProps extends Omit<ViewProps, 'style'> {
  type?: 'page' | 'sheet' | 'modal'
  title?: ReactNode
  backButton?: boolean
  /** Takes the place of leaving the page. */
  onBackPress?(): void
  actions?: TopBarAction[]
  onAction?(action: TopBarAction): void
  shadow?: boolean
  style?: StyleProp<ViewStyle>
}

export function TopBar(_props: TopBarProps): ReactNode {
  return null
}
