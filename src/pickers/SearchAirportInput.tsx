/*
 * Binds `EntityInput` to the airport picker and draws the choice as a flag and one line of text.
 * Empty parts are dropped before joining: with the city "Oslo" the codes follow after a comma, and
 * with no city they stand alone, without a leading comma.
 */
import type { AirportSearchRow } from '@/contract/airports'
import { airportCodes } from '@/format/airport'
import { t } from '@/i18n/i18n'
import { Flag } from '@/ui/images/Flag'
import { Flex } from '@/ui/layout/Flex'
import { B1 } from '@/ui/text/Type'
import { EntityInput, type EntityInputProps } from './EntityInput'
import { SearchAirportModal } from './SearchAirportModal'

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
    renderValue={({ country_code, city, ...codes }) => (
      <Flex row align="center" gap="$2" shrink={1}>
        <Flag countryCode={country_code} size="sm" />
        <B1 numberOfLines={1} style={{ flexShrink: 1 }}>
          {[city, airportCodes(codes)].filter(Boolean).join(', ')}
        </B1>
      </Flex>
    )}
  />
)
