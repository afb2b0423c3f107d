/*
 * Draws an aircraft either as its bare registration or as a full row with logo, status, airline,
 * model and place. The texts are worked out first, and each line of the full row is left out when
 * its text comes out empty, so a sparse row simply gets shorter.
 */
import { View } from 'react-native'
import { localCountry } from '@/api/reference/countries'
import { getAirlineName } from '@/api/reference/labels'
import type { RegistrationRow } from '@/contract/aircraft'
import type { Units } from '@/format/unitChoice'
import { FlightStatusLabel } from '@/history/StatusColumn'
import { t } from '@/i18n/i18n'
import { Text } from '@/platform/text'
import { AirlineLogo } from '@/ui/alwaysLight/components/AirlineLogo'
import { commonStyles } from '@/ui/alwaysLight/styles'

interface RegistrationLabelProps {
  registration: RegistrationRow
  /**
   * Only "icao" has an effect: it passes `csalic` to the logo as well. Without units the logo gets
   * `alic` alone.
   */
  units?: Pick<Units, 'designator'>
  /** Only the registration, for the field. */
  isSelected?: boolean
}

/**
 * Skips missing and empty parts, so no separator is left hanging: "B738" with no second part gives
 * "B738", and no parts give an empty string.
 */
const joined = (parts: (string | undefined)[], separator: string) => parts.filter(Boolean).join(separator)

/** An aircraft in the picker of the always light pages. */
export function RegistrationLabel({ registration, units, isSelected = false }: RegistrationLabelProps) {
  const { acr, act, acd, acstatus, alic, csalic, status, statusLabel } = registration
  if (isSelected) return <Text style={commonStyles.mediumBoldText}>{acr}</Text>

  const { aclastlaloci, aclastlalost, aclastlaloco } = registration
  // Without `aclastlaloco` there is no place at all, even if the other two parts are known.
  const place = aclastlaloco && joined([aclastlaloci, aclastlalost, localCountry(aclastlaloco)], ', ')
  const model = joined([act, acd], ' - ')
  // An empty name falls back to the code too, which `??` would not do.
  const airline = getAirlineName(registration) || alic
  return (
    <View style={{ flexDirection: 'row', gap: 12 }}>
      {!!alic && <AirlineLogo airline={alic} csalic={units?.designator === 'icao' ? csalic : undefined} />}
      <View style={{ flex: 1, gap: 2 }}>
        <View style={{ flexDirection: 'row', alignItems: 'center', gap: 8 }}>
          <Text style={commonStyles.mediumBoldText}>{acr}</Text>
          {statusLabel && status !== 'status N/A' && <FlightStatusLabel status={statusLabel} />}
        </View>
        {!!airline && <Text style={commonStyles.smallGrayText}>{airline}</Text>}
        {!!model && <Text style={commonStyles.smallGrayText}>{model}</Text>}
        {!!place && (
          <Text style={commonStyles.smallGrayText}>
            {t(acstatus === 'live' ? 'inFlightNear' : 'lastKnownLocation')}{' '}
            <Text style={commonStyles.smallBoldMGray}>{place}</Text>
          </Text>
        )}
      </View>
    </View>
  )
}
