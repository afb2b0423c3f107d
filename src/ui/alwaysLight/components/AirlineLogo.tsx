import { Image } from 'react-native'
import { buildAirlineLogoUrl } from '@/api/parsers/logos'

interface AirlineLogoProps {
  airline?: string
  csalic?: string // goes before `airline`
  size?: 's' | 'm' // both are drawn alike
}

/** A square logo by the airline's code. Its place stays empty when it fails to load. */
export const AirlineLogo = ({ airline, csalic }: AirlineLogoProps) => (
  <Image source={{ uri: buildAirlineLogoUrl({ airline, csalic }) }} style={{ width: 24, height: 24 }} />
)
