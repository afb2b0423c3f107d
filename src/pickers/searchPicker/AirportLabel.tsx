import { Image, View, type ViewProps } from 'react-native'
import type { AirportListItem } from '@/api/reference/airports'
import { countries } from '@/api/reference/countryFlags'
import { airportCodes } from '@/format/airport'
import { Text } from '@/platform/text'
import { fixedPalette } from '@/ui/alwaysLight/palette'
import { commonStyles } from '@/ui/alwaysLight/styles'
import type { IconComponent } from '@/ui/icons/glyph'
import { Flex } from '@/ui/layout/Flex'

interface AirportLabelProps extends ViewProps {
  airport: Partial<Pick<AirportListItem, 'country_code' | 'iata' | 'icao' | 'name' | 'fullName'>>
  /** The row is the picker's choice. */
  isSelected?: boolean
  /** Stands before the choice. */
  icon?: IconComponent
  /** The second line; else the airport's name. */
  label?: string
  /** The name may take two lines. */
  smallSpace?: boolean
  /** The row stands on a dark ground. */
  darkStyle?: boolean
  hideCountryFlag?: boolean
}

/** An airport in the picker of the always light pages. */
export function AirportLabel({
  airport,
  isSelected = false,
  icon: Glyph,
  label,
  smallSpace = false,
  darkStyle = false,
  hideCountryFlag = false,
  ...viewProps
}: AirportLabelProps) {
  const { country_code, name, fullName } = airport
  const flag = !hideCountryFlag && country_code && countries[country_code]
  const chosen = darkStyle ? fixedPalette.white : fixedPalette.black
  const color = isSelected ? chosen : fixedPalette.middleGray
  const secondLine = label ?? (name === '0' ? undefined : name) // "0" stands for no name
  return (
    <Flex row align="center" gap="$2" {...viewProps}>
      {isSelected && Glyph && <Glyph height={24} color={chosen} />}
      {flag && <Image source={flag} style={{ width: 40, height: 30 }} />}
      <View style={{ flexShrink: 1 }}>
        <Text
          numberOfLines={smallSpace ? 2 : 1}
          style={[commonStyles.detailBoxValue, darkStyle && { color }]}
        >
          {fullName || name}{' '}
          <Text style={[commonStyles.smallGrayText, { color }]}>{airportCodes(airport)}</Text>
        </Text>
        {!!secondLine && (
          <Text numberOfLines={1} style={[commonStyles.smallGrayText, { color }]}>
            {secondLine}
          </Text>
        )}
      </View>
    </Flex>
  )
}
