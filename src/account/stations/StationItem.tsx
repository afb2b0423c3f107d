/*
 * Draws one station as a pressable box with its serial number, state, place and rank. Everything
 * comes from the station passed in, and parts that are missing are left out or shown as dashes.
 */
import { localCountry } from '@/api/reference/countries'
import type { StationMapTarget } from '@/core/settingsSlice'
import { t } from '@/i18n/i18n'
import { toFirstUpperCase } from '@/i18n/inCapitals'
import { withColon } from '@/i18n/withColon'
import { Status } from '@/ui/badges/Status'
import { Flag } from '@/ui/images/Flag'
import { Flex } from '@/ui/layout/Flex'
import { PressableBox } from '@/ui/layout/PressableBox'
import { B1, B2 } from '@/ui/text/Type'

interface StationItemProps {
  station: StationMapTarget
  onPress(): void
}

/** A receiver of the user's own. */
export function StationItem({ station, onPress }: StationItemProps) {
  const { sn, city, country, country_code, rank, status } = station
  // The match is exact: apart from 'not_defined', which shows no state at all, every status other
  // than 'Offline' appears as online in green.
  const isOffline = status === 'Offline'
  // Empty parts of the place are dropped before joining, so a city without a country gets no stray
  // comma. A rank of 0 shows as #0, a missing one as #--.
  return (
    <PressableBox onPress={onPress}>
      <Flex gap="$1" p="$1">
        <Flex row align="center" justify="space-between" gap="$2">
          <B1 code style={{ flexShrink: 1 }}>
            {sn}
          </B1>
          {/* A new receiver has no state yet. */}
          {status !== 'not_defined' && (
            <Status dot color={isOffline ? 'status.red' : 'status.green'}>
              {toFirstUpperCase(t(isOffline ? 'offline' : 'online'))}
            </Status>
          )}
        </Flex>
        <Flex row align="center" gap="$2">
          {!!country_code && <Flag countryCode={country_code} />}
          <B2 weak style={{ flexShrink: 1 }}>
            {[country && localCountry(country), city].filter(Boolean).join(', ')}
          </B2>
        </Flex>
        <B2>
          {`${withColon(t('rank'))} `}
          <B2 code>{`#${rank ?? '--'}`}</B2>
        </B2>
      </Flex>
    </PressableBox>
  )
}
