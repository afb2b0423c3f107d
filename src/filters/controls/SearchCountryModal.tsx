/*
 * Shows a dialog with a text field above a list of countries. Each change of the text goes to the
 * field's state and to useSearchCountry, whose data fills the list. The text and the results live
 * in this component rather than inside SearchModal, so closing alone leaves them as they are while
 * it stays mounted.
 */
import { useState } from 'react'
import type { CountryEntry } from '@/api/reference/countries'
import { t } from '@/i18n/i18n'
import { SearchModal } from '@/pickers/SearchModal'
import { useEntryField } from '@/pickers/useEntryField'
import { TextField } from '@/ui/inputs/TextField'
import { SearchCountryItem } from '@/ui/rows/SearchCountryItem'
import { useSearchCountry } from './useSearchCountry'

/**
 * Offered while there is no text, when data is undefined. A text that finds nothing gives an empty
 * list instead.
 */
const suggestions: CountryEntry[] = [
  { country_code: 'us', country_name: 'United States' },
  { country_code: 'de', country_name: 'Germany' },
  { country_code: 'cn', country_name: 'China' },
]

interface SearchCountryModalProps {
  open: boolean
  onClose(): void
  onSelect(country: CountryEntry): void
}

/** Asks for a country. What was typed and found outlasts the dialog until one is chosen. */
export function SearchCountryModal({ open, onClose, onSelect }: SearchCountryModalProps) {
  const { data, search, reset } = useSearchCountry()
  const { field, onShow } = useEntryField()
  const [text, setText] = useState('')
  return (
    <SearchModal
      open={open}
      onClose={onClose}
      onShow={onShow}
      title={t('addCountry')}
      data={data}
      predefinedData={suggestions}
      renderItem={country => (
        <SearchCountryItem
          key={country.country_code}
          country={country.country_name}
          countryCode={country.country_code}
          onPress={() => {
            onSelect(country)
            onClose()
            // Only a choice clears the search. Calling reset also stops a search still waiting for
            // the typing pause.
            setText('')
            reset()
          }}
        />
      )}
    >
      <TextField
        ref={field}
        accessibilityLabel={t('searchCountry')}
        placeholder={t('searchCountry')}
        value={text}
        autoCorrect={false}
        onChangeText={next => {
          // The field must show each letter at once, whereas the search waits until typing pauses.
          setText(next)
          search(next)
        }}
      />
    </SearchModal>
  )
}
