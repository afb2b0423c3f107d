import { useState } from 'react'
import { StyleSheet } from 'react-native-unistyles'
import { useSelector } from '@/store/hooks'
import { Flex } from '@/ui/layout/Flex'
import { isIOSHomeBar, isIphoneNotch } from '@/ui/screen'
import { BottomSheet } from '@/ui/sheets/BottomSheet'
import { BottomSheetScrollView } from '@/ui/sheets/BottomSheetScrollView'
import { Later } from '@/ui/sheets/Later'
import { StationCardCollapsed } from './StationCardCollapsed'
import { StationCardInfo } from './StationCardInfo'
import { StationCardNearbyAirports } from './StationCardNearbyAirports'
import { StationCardUptime } from './StationCardUptime'
import type { StationRecord } from './stationRecord'

interface StationCardBottomSheetProps {
  station: StationRecord
  isOpen: boolean
  onCloseRequest(): void
}

export function StationCardBottomSheet({ station, isOpen, onCloseRequest }: StationCardBottomSheetProps) {
  const [isScrolled, setScrolled] = useState(false)
  const hasRadio = useSelector(state => !!state.settings.vhf)
  const bottomOffset = isIOSHomeBar ? (hasRadio ? 50 : 15) : 0

  return (
    <BottomSheet
      isOpen={isOpen}
      snapPoints={[160 + bottomOffset, isIphoneNotch || hasRadio ? -120 : -80]}
      onCloseRequest={onCloseRequest}
    >
      <Flex style={styles.head(isScrolled)}>
        <StationCardCollapsed station={station} />
      </Flex>
      <BottomSheetScrollView onScroll={({ nativeEvent }) => setScrolled(nativeEvent.contentOffset.y > 0)}>
        <Flex gap="$8" p="$4">
          <Later>
            <StationCardInfo station={station} />
            <StationCardUptime station={station} />
            <StationCardNearbyAirports station={station} />
          </Later>
        </Flex>
      </BottomSheetScrollView>
    </BottomSheet>
  )
}

const styles = StyleSheet.create(theme => ({
  head: (isScrolled: boolean) => ({
    zIndex: 1,
    backgroundColor: theme.colors.background,
    ...(isScrolled && theme.shadows.$4),
  }),
}))
