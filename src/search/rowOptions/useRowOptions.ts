import { type ReactElement, useContext } from 'react'
import { t } from '@/i18n/i18n'
import { useSelector } from '@/store/hooks'
import { ActionSheetContext } from '@/ui/menus/ActionSheetProvider'
import type { RowOption } from './rowOption'

interface SheetHead {
  title?: string
  icon?: ReactElement
}

/** A press of a row does what the table marks; a long press offers the whole table in an action sheet. */
export function useRowOptions<Row>(
  options: RowOption<Row>[],
  /** Told of every choice, after it was done. */
  onChoice?: (chosen: RowOption<Row>) => void,
) {
  const { openActionSheet } = useContext(ActionSheetContext)
  const designator = useSelector(state => state.settings.units.designator)

  function choose(option: RowOption<Row>, row: Row) {
    option.onPress(row, designator)
    onChoice?.(option)
  }

  return {
    press(row: Row) {
      const option = options.find(({ isOnPressAction }) => isOnPressAction)
      if (option) choose(option, row)
    },
    openOptions(row: Row, head: SheetHead) {
      const actions = options.map(option => ({
        action: option.label,
        label: t(option.label),
        icon: option.icon,
        onPress: () => choose(option, row),
      }))
      openActionSheet('multi', { ...head, actions })
    },
  }
}
