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

/** A table of options for rows of another form. */
export const optionsFor = <Row, Known>(
  options: RowOption<Known>[],
  read: (row: Row) => Known,
): RowOption<Row>[] =>
  options.map(option => ({
    ...option,
    onPress: (row, designator) => option.onPress(read(row), designator),
  }))
