import type { OtherAirport } from '@/contract/airports'
import { Flag } from '@/ui/images/Flag'
import { Flex } from '@/ui/layout/Flex'
import { B3 } from '@/ui/text/Type'

/** An airport in a table. A long name gives way to its codes. */
export const AirportCell = ({ country, name, fullName, iata, icao }: OtherAirport) => (
  <Flex row align="center" gap="$2">
    <Flag countryCode={country} size="sm" />
    <B3 weak numberOfLines={1} style={{ flexShrink: 1 }}>
      {fullName || name}
    </B3>
    <B3 weak numberOfLines={1} style={{ flexShrink: 0 }}>
      {[icao, iata].filter(Boolean).join(' / ')}
    </B3>
  </Flex>
)
