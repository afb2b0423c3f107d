/*
 * Shows a country as a search row with its flag, and with an arrow at the far end if the row can
 * be pressed.
 */
import { ChevronRight } from '@/ui/icons/icons'
import { Flag } from '@/ui/images/Flag'
import { Flex } from '@/ui/layout/Flex'
import { B1 } from '@/ui/text/Type'
import { IconRow } from './IconRow'

interface SearchCountryItemProps {
  country?: string
  countryCode: string
  /**
   * Also decides on the arrow: without a handler the row shows none.
   */
  onPress?(): void
}

/** A country that leads to more. */
export const SearchCountryItem = ({ country, countryCode, onPress }: SearchCountryItemProps) => (
  <IconRow icon={<Flag countryCode={countryCode} size="sm" />} onPress={onPress}>
    <Flex row align="center" justify="space-between" gap="$2" pv="$2">
      <B1 bold adjustsFontSizeToFit numberOfLines={1} style={{ flexShrink: 1 }}>
        {country}
      </B1>
      {onPress && <ChevronRight width={24} height={24} />}
    </Flex>
  </IconRow>
)
