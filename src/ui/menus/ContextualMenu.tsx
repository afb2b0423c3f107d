import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import type { MenuAction } from './menuAction'

export interface ContextualMenuProps {
  actions: MenuAction[]
  pressableChildren?: ReactNode
  pressableStyle?: StyleProp<ViewStyle>
  /** Below the trigger when it names "bottom", reaching to the left when it names "left". */
  menuPosition?: string
  accessibilityLabel?: string
  testID?: string
}

/** A round button that opens a small menu. */
export function ContextualMenu(_props: ContextualMenuProps): ReactNode {
  return null
}
