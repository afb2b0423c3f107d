/*
 * Turns one top bar action into a control: a menu if it has entries, else a plain button. Both
 * take the action's name as test ID and, without a label, as the spoken text.
 */
import { type TextKey, t } from '@/i18n/i18n'
import { toFirstUpperCase } from '@/i18n/inCapitals'
import { TopBarButton } from '@/ui/buttons/TopBarButton'
import { ContextualMenu } from '@/ui/menus/ContextualMenu'
import { MenuIcon } from '@/ui/menus/MenuIcon'
import type { TopBarAction } from './TopBar'

// "more-options" is spoken as "More options".
const spoken = (action: string) => toFirstUpperCase(t(action as TextKey).replaceAll('-', ' '))

interface TopBarActionButtonProps {
  action: TopBarAction
  onAction?(action: TopBarAction): void
}

export function TopBarActionButton({ action, onAction }: TopBarActionButtonProps) {
  const { icon, label = spoken(action.action), actions, onPress } = action
  // An empty list counts as a menu too. `onAction` and `onPress` are not called on this path.
  if (actions)
    return (
      <ContextualMenu
        actions={actions}
        accessibilityLabel={label}
        testID={action.action}
        pressableChildren={<MenuIcon icon={icon} size={20} />}
      />
    )
  return (
    <TopBarButton
      icon={icon}
      color={action.color}
      active={action.active}
      disabled={action.disabled}
      accessibilityLabel={label}
      testID={action.action}
      onPress={() => {
        // The bar's listener hears of the press before the action's own handler runs.
        onAction?.(action)
        onPress?.()
      }}
    />
  )
}
