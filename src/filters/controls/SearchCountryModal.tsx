import type { CountryEntry } from '@/api/reference/countries'
import { t } from '@/i18n/i18n'
import { SearchModal } from '@/pickers/SearchModal'
import { TextField } from '@/ui/inputs/TextField'
import { SearchCountryItem } from '@/ui/rows/SearchCountryItem'
import { useSearchCountry } from './useSearchCountry'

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

export function SearchCountryModal({ open, onClose, onSelect }: SearchCountryModalProps) {
  const { data, search, reset } = useSearchCountry()
  return (
    <SearchModal
      open={open}
      onClose={onClose}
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
            reset()
          }}
        />
      )}
    >
      <TextField
        accessibilityLabel={t('searchCountry')}
        placeholder={t('searchCountry')}
        autoCorrect={false}
        onChangeText={search}
      />
    </SearchModal>
  )
}
