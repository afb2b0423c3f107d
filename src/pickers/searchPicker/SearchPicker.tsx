/*
 * Joins a field that shows the present choice to a modal page that searches for another one. The
 * search state lives in usePickerSearch and is handed down to the modal, while the field borrows
 * only its loading flag. A picked row closes the page, becomes the choice and is passed to the
 * parent and to the history; clearing the field undoes the choice and the search. Whether the page
 * is open is kept here but follows the parent's modalOpen, and changes made here are told back
 * through onModalOpen.
 */
import { type ReactElement, useEffect, useEffectEvent, useState } from 'react'
import { PickerField, type PickerFieldLook } from './PickerField'
import { PickerModal } from './PickerModal'
import type { PickerSections } from './SearchModalResultList'
import { type PickerSource, usePickerSearch } from './usePickerSearch'

export interface SearchPickerProps<Row>
  extends PickerSource<Row>,
    PickerFieldLook,
    Omit<PickerSections<Row>, 'history'> {
  /** Names the list of what was picked lately. */
  type: string
  title?: string
  /** Stands over the search field. */
  searchTitle?: string
  placeholderTextInput?: string
  placeholderLoading?: string
  renderLabel(row: Row, darkStyle: boolean, isSelected?: boolean): ReactElement
  /** Gets nothing when the choice is taken back. */
  setParentValues?(row: Row | null): void
  /** Chosen at first. */
  defaultSelected?: Row
  /** The field keeps adding: it never shows a choice. */
  neverSelect?: boolean
  history?: Partial<Record<string, Row[]>>
  addToHistory?(type: string, row: Row): void
  /** Draws the search page alone. */
  hidePreview?: boolean
  /** Opens and closes the search page. */
  modalOpen?: boolean
  onModalOpen?(isOpen: boolean): void
}

/** The picker of the always light pages: a field that opens a search for one thing. */
export function SearchPicker<Row>({
  type,
  title,
  searchTitle,
  placeholderTextInput,
  placeholderLoading,
  renderLabel,
  setParentValues,
  defaultSelected,
  neverSelect = false,
  history,
  addToHistory,
  hidePreview = false,
  modalOpen = false,
  onModalOpen,
  icon,
  placeholder,
  placeholderStyle,
  endPlaceholderText,
  pressableStyle,
  darkStyle = false,
  disabled,
  ...sections
}: SearchPickerProps<Row>) {
  // The prop gives only the first value; later changes arrive through the effect below.
  const [isOpen, setOpen] = useState(modalOpen)
  // Read on the first draw alone: a later defaultSelected does not replace the choice.
  const [selected, setSelected] = useState(defaultSelected)
  // What was not taken out by name above is in sections, so the same object serves as the search
  // source here and supplies the lists of the modal below.
  const search = usePickerSearch(sections)
  const { loading } = search
  const hasSharedParams = !!sections.sharedParams

  useEffect(() => setOpen(modalOpen), [modalOpen])
  // Only a difference from the parent's value is reported. When the parent sets modalOpen to true,
  // isOpen follows and nothing is said; when a press on the field opens the page while modalOpen
  // is false, onModalOpen gets true. Being an effect event, it compares with the newest modalOpen
  // without making the effect run again when that prop changes.
  const report = useEffectEvent((isShown: boolean) => {
    if (isShown !== modalOpen) onModalOpen?.(isShown)
  })
  useEffect(() => report(isOpen), [isOpen])

  // The choice is stored even with neverSelect, which merely keeps the field from drawing it.
  function pick(row: Row) {
    setOpen(false)
    setSelected(row)
    setParentValues?.(row)
    addToHistory?.(type, row)
  }

  function unselect() {
    setSelected(undefined)
    // With shared parameters the server finds rows for an empty text too, so the list is kept
    // rather than emptied.
    search.clear(hasSharedParams)
    setParentValues?.(null)
  }

  // Undefined when idle or when no loading text was given, so that the ?? chains below fall back
  // to the ordinary placeholders.
  const busyPlaceholder = loading ? placeholderLoading : undefined
  return (
    <>
      {!hidePreview && (
        <PickerField
          icon={icon}
          placeholder={busyPlaceholder ?? placeholder}
          placeholderStyle={placeholderStyle}
          endPlaceholderText={loading ? undefined : endPlaceholderText}
          pressableStyle={pressableStyle}
          darkStyle={darkStyle}
          disabled={disabled}
          onPress={() => setOpen(true)}
          onClear={unselect}
        >
          {selected && !neverSelect && renderLabel(selected, darkStyle, true)}
        </PickerField>
      )}
      <PickerModal
        {...sections}
        isOpen={isOpen}
        title={hasSharedParams ? (placeholder ?? title) : title}
        searchTitle={searchTitle}
        icon={icon}
        placeholder={busyPlaceholder ?? placeholderTextInput ?? placeholder}
        search={search}
        history={history?.[type]}
        renderItem={row => renderLabel(row, false)}
        onPick={pick}
        onHide={() => setOpen(false)}
      />
    </>
  )
}
