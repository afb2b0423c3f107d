import type { AirportSearchRow } from '@/contract/airports'
import { t } from '@/i18n/i18n'
import { Flag } from '@/ui/images/Flag'
import { Flex } from '@/ui/layout/Flex'
import { B1 } from '@/ui/text/Type'
import { EntityInput, type EntityInputProps } from './EntityInput'
import { SearchAirportModal } from './SearchAirportModal'

const joined = (parts: (string | null | undefined)[], separator: string) =>
  parts.filter(Boolean).join(separator)

export const SearchAirportInput = ({
  label = t('airport'),
  placeholder = t('searchByOnAirportPlaceholder'),
  ...props
}: EntityInputProps<AirportSearchRow>) => (
  <EntityInput
    {...props}
    label={label}
    placeholder={placeholder}
    modal={SearchAirportModal}
    renderValue={({ country_code, city, iata, icao }) => (
      <Flex row align="center" gap="$2" shrink={1}>
        <Flag countryCode={country_code} size="sm" />
        <B1 numberOfLines={1} style={{ flexShrink: 1 }}>
          {joined([city, joined([iata, icao], ' / ')], ', ')}
        </B1>
      </Flex>
    )}
  />
)
