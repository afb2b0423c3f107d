/*
 * Binds `EntityInput` to the airline picker and draws the choice as a logo, found by `alic`,
 * beside the name. Both the row and the name may shrink, so a long name is cut to one line instead
 * of pushing past the field.
 */
import { getAirlineSmallLogoUrl } from '@/api/parsers/logos'
import type { AirlineRef } from '@/contract/airlines'
import { t } from '@/i18n/i18n'
import { AirlineLogo } from '@/ui/images/AirlineLogo'
import { Flex } from '@/ui/layout/Flex'
import { B1 } from '@/ui/text/Type'
import { EntityInput, type EntityInputProps } from './EntityInput'
import { SearchAirlineModal } from './SearchAirlineModal'

export const SearchAirlineInput = ({
  label = t('airline'),
  placeholder = t('searchByOnAirlinePlaceholder'),
  ...props
}: EntityInputProps<AirlineRef>) => (
  <EntityInput
    {...props}
    label={label}
    placeholder={placeholder}
    modal={SearchAirlineModal}
    renderValue={({ alic, alna }) => (
      <Flex row align="center" gap="$4" shrink={1}>
        <AirlineLogo logoUrl={getAirlineSmallLogoUrl(alic)} />
        <B1 numberOfLines={1} style={{ flexShrink: 1 }}>
          {alna}
        </B1>
      </Flex>
    )}
  />
)
