import type { CountryEntry } from '@/api/reference/countries'
import { t } from '@/i18n/i18n'
import { SearchModal } from '@/search/pickers/SearchModal'
import { IconRow } from '@/search/rows/IconRow'
import { ChevronRight } from '@/ui/icons/icons'
import { Flag } from '@/ui/images/Flag'
import { TextField } from '@/ui/inputs/TextField'
import { Flex } from '@/ui/layout/Flex'
import { B1 } from '@/ui/text/Type'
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
        <IconRow
          key={country.country_code}
          icon={<Flag countryCode={country.country_code} size="sm" />}
          onPress={() => {
            onSelect(country)
            onClose()
            reset()
          }}
        >
          <Flex row align="center" justify="space-between" gap="$2">
            <B1 numberOfLines={1} style={{ flexShrink: 1 }}>
              {country.country_name}
            </B1>
            <ChevronRight width={20} height={20} />
          </Flex>
        </IconRow>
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
