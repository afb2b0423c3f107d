import { Image } from 'react-native'
import { countriesStationsList } from '@/api/reference/countries'
import { countries } from '@/api/reference/countryFlags'
import { GenCountryFlag } from './GenCountryFlag'

const sizes = { xs: { width: 16, height: 12 }, sm: { width: 24, height: 16 } }

interface FlagProps {
  /** A lower-case code, or an English country name as the records of receiver stations have it. */
  countryCode?: string
  size?: keyof typeof sizes
}

export function Flag({ countryCode = '', size = 'xs' }: FlagProps) {
  const code = countryCode.length === 2 ? countryCode : countriesStationsList[countryCode]
  const flag = code && countries[code]
  if (flag) return <Image source={flag} style={sizes[size]} />
  return <GenCountryFlag {...sizes[size]} style={{ borderWidth: 1, borderRadius: 3 }} />
}
