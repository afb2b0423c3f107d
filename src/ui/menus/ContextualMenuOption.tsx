import { MenuRow, type MenuRowProps } from './MenuRow'
import type { MenuAction } from './menuAction'

/** A row of a `ContextualMenu`. */
export const ContextualMenuOption = (props: MenuRowProps & Pick<MenuAction, 'color'>) => (
  <MenuRow {...props} pressedGround="foreground.$15" />
)
