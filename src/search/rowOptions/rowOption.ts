import type { Designator } from '@/format/unitChoice'
import type { TextKey } from '@/i18n/i18n'
import type { IconComponent } from '@/ui/icons/glyph'

/** What can be done with a thing that a search found. */
export interface RowOption<Row> {
  action: string
  label: TextKey
  icon: IconComponent
  /** Marks the one that a press of the row does. */
  isOnPressAction?: true
  onPress(row: Row, designator?: Designator): void
}
