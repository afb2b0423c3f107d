import { Image, View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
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
  if (!flag) return <GenCountryFlag {...sizes[size]} style={styles.unknown} />
  return (
    <View>
      <Image source={flag} style={sizes[size]} />
      <View style={styles.edge} />
    </View>
  )
}

const styles = StyleSheet.create(({ colors }) => ({
  unknown: { borderWidth: 1, borderColor: colors.stroke.weak, borderRadius: 3 },
  // White fields would vanish on a light ground.
  edge: { position: 'absolute', inset: 0, borderWidth: 1, borderColor: colors.gray.$15 },
}))
