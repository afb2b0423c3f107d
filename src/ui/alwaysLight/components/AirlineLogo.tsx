import { buildAirlineLogoUrl } from '@/api/parsers/logos'
import { AirlineLogo as Logo } from '@/ui/images/AirlineLogo'

interface AirlineLogoProps {
  airline?: string
  csalic?: string // goes before `airline`
  size?: 's' | 'm' // both are drawn alike
}

/** A square logo by the airline's code. */
export const AirlineLogo = ({ airline, csalic }: AirlineLogoProps) => (
  <Logo logoUrl={buildAirlineLogoUrl({ airline, csalic })} />
)
