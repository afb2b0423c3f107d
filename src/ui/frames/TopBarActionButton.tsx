import { isValidElement } from 'react'
import { useUnistyles } from 'react-native-unistyles'
import { type TextKey, t } from '@/i18n/i18n'
import { TopBarButton } from '@/ui/buttons/TopBarButton'
import { ContextualMenu } from '@/ui/menus/ContextualMenu'
import { toFirstUpperCase } from '@/ui/theme/fontSizes'
import type { TopBarAction } from './TopBar'

// "more-options" is spoken as "More options".
const spoken = (action: string) => toFirstUpperCase(t(action as TextKey).replaceAll('-', ' '))

interface TopBarActionButtonProps {
  action: TopBarAction
  onAction?(action: TopBarAction): void
}

export function TopBarActionButton({ action, onAction }: TopBarActionButtonProps) {
  const { colors } = useUnistyles().theme
  const { icon: Glyph, label = spoken(action.action), actions, onPress } = action
  if (actions)
    return (
      <ContextualMenu
        actions={actions}
        accessibilityLabel={label}
        testID={action.action}
        pressableChildren={
          isValidElement(Glyph) ? Glyph : <Glyph width={20} height={20} color={colors.text.strong} />
        }
      />
    )
  return (
    <TopBarButton
      icon={Glyph}
      color={action.color}
      disabled={action.disabled}
      accessibilityLabel={label}
      testID={action.action}
      onPress={() => {
        onAction?.(action)
        onPress?.()
      }}
    />
  )
}
