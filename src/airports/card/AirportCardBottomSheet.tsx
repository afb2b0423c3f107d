import { useState } from 'react'
import { StyleSheet } from 'react-native-unistyles'
import { useSelector } from '@/store/hooks'
import { lazyPart } from '@/ui/frames/lazyPart'
import { Flex } from '@/ui/layout/Flex'
import { isIphoneNotch } from '@/ui/screen'
import { BottomSheet } from '@/ui/sheets/BottomSheet'
import { BottomSheetScrollView } from '@/ui/sheets/BottomSheetScrollView'
import { type AirportCardActions, AirportCardCollapsed } from './AirportCardCollapsed'
import type { AirportStatistics, CardAirport } from './airportDetails'

const AirportCardBody = lazyPart(async () => (await import('./AirportCardBody')).AirportCardBody)

interface AirportCardBottomSheetProps extends AirportCardActions {
  /** Nothing closes the sheet. */
  airport?: CardAirport
  statistics?: AirportStatistics
  bottomOffset: number
  onCloseRequest(): void
}

export function AirportCardBottomSheet({
  airport,
  statistics,
  bottomOffset,
  onCloseRequest,
  ...actions
}: AirportCardBottomSheetProps) {
  const [isScrolled, setScrolled] = useState(false)
  const hasRadio = useSelector(state => !!state.settings.vhf)
  // The sheet still shows its airport while it slides away.
  const [shown, setShown] = useState(airport)
  if (airport && airport !== shown) setShown(airport)

  return (
    <BottomSheet
      isOpen={!!airport}
      snapPoints={[182 + bottomOffset, isIphoneNotch || hasRadio ? -120 : -80]}
      onCloseRequest={onCloseRequest}
    >
      {shown && (
        <>
          <Flex style={styles.head(isScrolled)}>
            <AirportCardCollapsed airport={shown} {...actions} />
          </Flex>
          <BottomSheetScrollView onScroll={({ nativeEvent }) => setScrolled(nativeEvent.contentOffset.y > 0)}>
            <Flex gap="$10" p="$4">
              <AirportCardBody airport={shown} statistics={statistics} />
            </Flex>
          </BottomSheetScrollView>
        </>
      )}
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
