/*
 * Puts the station card into a sheet over the map, with a summary for the collapsed state and the
 * details as its content. One station record feeds all the parts, and its serial is the sheet's
 * subject.
 */
import { MapCardSheet } from '@/map/MapCardSheet'
import { NearbyAirports } from '@/stations/NearbyAirports'
import { useSelector } from '@/store/hooks'
import { Flex } from '@/ui/layout/Flex'
import { isIOSHomeBar } from '@/ui/screen'
import { Later } from '@/ui/sheets/Later'
import { StationCardCollapsed } from './StationCardCollapsed'
import { StationCardInfo } from './StationCardInfo'
import { StationCardUptime } from './StationCardUptime'
import type { StationRecord } from './stationRecord'

interface StationCardBottomSheetProps {
  station: StationRecord
  isOpen: boolean
  /**
   * Only asks for closing. Whether the sheet is open stays with the owner, through isOpen.
   */
  onCloseRequest(): void
}

/**
 * The nearby airports are reshaped on the way: the country code takes the place of the country
 * when there is one.
 */
export function StationCardBottomSheet({ station, isOpen, onCloseRequest }: StationCardBottomSheetProps) {
  const hasRadio = useSelector(state => !!state.settings.vhf)
  // Only a screen with the iOS home bar gets extra height, and more of it while a radio is chosen:
  // the sheet is 210, 175 or 160 high.
  const bottomOffset = isIOSHomeBar ? (hasRadio ? 50 : 15) : 0

  return (
    <MapCardSheet
      isOpen={isOpen}
      subject={station.sn}
      height={160 + bottomOffset}
      summary={<StationCardCollapsed station={station} />}
      onCloseRequest={onCloseRequest}
    >
      <Flex gap="$8" p="$4">
        <Later>
          <StationCardInfo station={station} />
          <StationCardUptime station={station} />
          <NearbyAirports
            airports={station.nearbyAirports?.map(({ countryCode, country = '', ...airport }) => ({
              ...airport,
              country: countryCode || country,
            }))}
          />
        </Later>
      </Flex>
    </MapCardSheet>
  )
}
