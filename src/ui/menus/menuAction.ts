import type { ReactElement } from 'react'
import type { IconComponent } from '@/ui/icons/glyph'
import type { ColorPath } from '@/ui/theme/colors'

/** An entry of a menu, a dropdown or an action sheet. Callers may add fields of their own. */
export interface MenuAction {
  /** Identifies the entry. In an action sheet "divider" draws a line. */
  action: string
  label?: string
  icon?: IconComponent | ReactElement
  color?: ColorPath
  disabled?: boolean
  /** An action sheet says which entry was chosen, a contextual menu says nothing. */
  onPress?(chosen?: { action: string; label?: string }): void
}
