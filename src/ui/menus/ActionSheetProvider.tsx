import { type ComponentType, createContext, type ReactNode } from 'react'
import type { MultiSheetOptions, SingleSheetOptions } from './actionSheetOptions'
import type { MenuAction } from './menuAction'

interface OpenActionSheet {
  <Action extends MenuAction>(type: 'multi', options: MultiSheetOptions<Action>): void
  (type: 'single', options: SingleSheetOptions): void
}

interface ActionSheetContextValue {
  isActionSheetOpen: boolean
  actionSheetType: 'multi' | 'single'
  openActionSheet: OpenActionSheet
  /** Removes the sheet at once, without an answer. */
  closeActionSheet(): void
}

export const ActionSheetContext = createContext<ActionSheetContextValue>({
  isActionSheetOpen: false,
  actionSheetType: 'multi',
  openActionSheet: () => {},
  closeActionSheet: () => {},
})

/** Shows one action sheet at a time over the screen that it wraps. */
export function ActionSheetProvider({ children }: { children?: ReactNode }) {
  return children
}

export function withActionSheet<Props extends object>(Component: ComponentType<Props>) {
  const WithActionSheet = (props: Props) => (
    <ActionSheetProvider>
      <Component {...props} />
    </ActionSheetProvider>
  )
  WithActionSheet.displayName = `withActionSheet(${Component.displayName || Component.name || 'Component'})`
  return WithActionSheet
}
