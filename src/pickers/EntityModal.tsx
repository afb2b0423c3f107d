/*
 * Joins a server search to the page that shows it: typed text goes to `search`, and the request's
 * `data` comes back as rows. While `data` is undefined the page falls back to `suggestions`. The
 * request is handed in by the caller, so its state lives outside this component, and the field
 * starts from its `query`.
 */
import type { ReactElement } from 'react'
import type { useSearchRequest } from '@/core/useSearchRequest'
import { t } from '@/i18n/i18n'
import { TextField } from '@/ui/inputs/TextField'
import { SearchModal } from './SearchModal'
import { useEntryField } from './useEntryField'

export interface EntityModalProps<Row> {
  open: boolean
  onClose(): void
  onSelect(row: Row): void
}

interface Entity<Row> {
  title: string
  hint: string
  placeholder: string
  suggestions: Row[]
  request: ReturnType<typeof useSearchRequest<Row[]>>
  /** The element carries its own key. */
  renderRow(row: Row, choose: () => void): ReactElement
}

/** A picker that searches on the server. */
export function EntityModal<Row>({
  open,
  onClose,
  onSelect,
  title,
  hint,
  placeholder,
  suggestions,
  request: { data, query, problem, isRequesting, search, reset },
  renderRow,
}: EntityModalProps<Row> & Entity<Row>) {
  const { field, onShow } = useEntryField()

  // Hands over the row before closing, then resets the request so that the next opening starts
  // from the suggestions. Only a choice or the field's clear button resets here.
  function choose(row: Row) {
    onSelect(row)
    onClose()
    reset()
  }
  return (
    <SearchModal
      open={open}
      onClose={onClose}
      onShow={onShow}
      title={title}
      data={data}
      predefinedData={suggestions}
      renderItem={row => renderRow(row, () => choose(row))}
    >
      <TextField
        ref={field}
        hint={hint}
        placeholder={placeholder}
        initialValue={query}
        loading={isRequesting}
        hasError={!!problem}
        errorMessage={problem && t(problem)}
        autoCorrect={false}
        onChangeText={text => search(text)}
        onClearPress={reset}
      />
    </SearchModal>
  )
}
