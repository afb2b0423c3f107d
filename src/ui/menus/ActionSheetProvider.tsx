/*
 * Keeps the list of sheets on show and gives the screens below it the functions to open and remove
 * them. A sheet is first marked as leaving, then removed when it has closed, and only then is its
 * caller answered. Because leaving sheets stay in the list, a new one can open while the last
 * slides away.
 */
import { type ComponentType, createContext, type ReactNode, useMemo, useState } from 'react'
import { Keyboard } from 'react-native'
import { ActionSheetMulti } from './ActionSheetMulti'
import { ActionSheetSingle } from './ActionSheetSingle'
import type { MultiSheetOptions, SingleSheetOptions } from './actionSheetOptions'
import type { MenuAction } from './menuAction'

interface OpenActionSheet {
  <Action extends MenuAction>(type: 'multi', options: MultiSheetOptions<Action>): void
  (type: 'single', options: SingleSheetOptions): void
}

interface ActionSheetContextValue {
  /**
   * Stays true while a sheet slides away, until it is removed.
   */
  isActionSheetOpen: boolean
  /**
   * Keeps the kind opened last, even after that sheet is gone.
   */
  actionSheetType: 'multi' | 'single'
  openActionSheet: OpenActionSheet
  /** Removes the sheet at once, without an answer. */
  closeActionSheet(): void
}

export const ActionSheetContext = createContext<ActionSheetContextValue>({
  isActionSheetOpen: false,
  actionSheetType: 'multi',
  // Without a provider above, opening a sheet does nothing.
  openActionSheet: () => {},
  closeActionSheet: () => {},
})

type Content = { type: 'multi'; options: MultiSheetOptions } | { type: 'single'; options: SingleSheetOptions }

type Shown = Content & {
  id: number
  /** The sheet slides away. It still answers its own caller. */
  isLeaving: boolean
}

/**
 * Shared by all providers and only ever raised, so a new sheet cannot get the key of one that is
 * still leaving.
 */
let lastId = 0

/** New content goes into the sheet that shows, if that is of the same kind. */
function showContent(sheets: Shown[], content: Content, newId: number): Shown[] {
  const leaving = sheets.filter(sheet => sheet.isLeaving)
  // With multi sheet 1 open, new multi content keeps id 1 and so the mounted sheet. Single content
  // gets id 2 and sheet 1 is dropped; had sheet 1 been leaving, it would stay in the list before
  // sheet 2.
  const current = sheets.find(sheet => !sheet.isLeaving && sheet.type === content.type)
  return [...leaving, { ...content, id: current?.id ?? newId, isLeaving: false }]
}

/** Shows one action sheet at a time over the screen that it wraps. */
export function ActionSheetProvider({ children }: { children?: ReactNode }) {
  const [sheets, setSheets] = useState<Shown[]>([])
  const [actionSheetType, setType] = useState<Content['type']>('multi')
  const isActionSheetOpen = sheets.length > 0

  const context = useMemo(
    (): ActionSheetContextValue => ({
      isActionSheetOpen,
      actionSheetType,
      openActionSheet(type: Content['type'], options: object) {
        Keyboard.dismiss()
        setType(type)
        lastId += 1
        // Copied because React may run the updater below later, when another call has already
        // raised `lastId`.
        const newId = lastId
        setSheets(shown => showContent(shown, { type, options } as Content, newId))
      },
      closeActionSheet: () => setSheets([]),
    }),
    [isActionSheetOpen, actionSheetType],
  )

  const leave = (id: number) =>
    setSheets(shown => shown.map(sheet => (sheet.id === id ? { ...sheet, isLeaving: true } : sheet)))
  const remove = (id: number) => setSheets(shown => shown.filter(sheet => sheet.id !== id))

  return (
    <ActionSheetContext value={context}>
      {children}
      {sheets.map(({ id, type, options }) => {
        // Spread after `options` below, so that this `onAction` takes the place of the caller's,
        // which it calls itself.
        const frameProps = {
          isOpen: true,
          onLeave: () => leave(id),
          onAction(result: never) {
            // Must come before the answer: a sheet closed before it began to slide is not marked
            // as leaving, so one opened by `onAction` could take over its id and then be removed
            // with it.
            remove(id)
            options.onAction?.(result)
          },
        }
        return type === 'multi' ? (
          <ActionSheetMulti key={id} {...options} {...frameProps} />
        ) : (
          <ActionSheetSingle key={id} {...options} {...frameProps} />
        )
      })}
    </ActionSheetContext>
  )
}

/** Gives a screen action sheets of its own. */
export function withActionSheet<Props extends object>(Component: ComponentType<Props>) {
  // The provider lies around the component, so the component's own `useContext` finds this one and
  // not one further up.
  const WithActionSheet = (props: Props) => (
    <ActionSheetProvider>
      <Component {...props} />
    </ActionSheetProvider>
  )
  WithActionSheet.displayName = `withActionSheet(${Component.displayName || Component.name || 'Component'})`
  return WithActionSheet
}
