/*
 * Holds the summary and the full details of the selected flight in one sheet with two heights. The
 * store decides whether the sheet is open and which flight is selected; an effect turns that into
 * calls on the sheet's ref, and closing is reported back through onCloseRequest. The shared
 * animatedIndex tells how far the sheet is pulled up, which decides whether the summary or the
 * details are in front. Selecting another flight gives the details a new key, so they start
 * afresh.
 */
import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react'
import type { SharedValue } from 'react-native-reanimated'
import type { FlightRecord } from '@/api/parsers/flightRecord'
import { showStation } from '@/flight/showStation'
import { useCardTop } from '@/map/useCardTop'
import { useSelector } from '@/store/hooks'
import { BottomSheet2 } from '@/ui/sheets/BottomSheet2'
import type { BottomSheetRef } from '@/ui/sheets/bottomSheetRef'
import { Later } from '@/ui/sheets/Later'
import { usePulledUp } from '@/ui/sheets/usePulledUp'
import { CollapsedFlightCard } from './CollapsedFlightCard'
import { ExpandedFlightCard } from './ExpandedFlightCard'
import { GroundVehicleCard } from './GroundVehicle'
import { SummaryLayer } from './SummaryLayer'

/**
 * The sheet's lower height for a flight, also used while there is none.
 */
const LOW = 216
/**
 * Ground vehicles have a shorter summary, so their sheet rests 48 lower.
 */
const LOW_VEHICLE = 168

interface LiveFlightBottomSheetProps {
  animatedIndex: SharedValue<number> // -1 closed, 0 the summary, 1 everything
  flight?: FlightRecord
  isLoading: boolean
  isNearby: boolean
  onShare(flightNumber: string): void
  onAirportCodePress(code: string): void
  /** The sheet has closed, whoever closed it. */
  onCloseRequest(): void
}

/** The selected flight: low a summary, pulled up everything about it. */
export function LiveFlightBottomSheet({
  animatedIndex,
  flight,
  isLoading,
  isNearby,
  onShare,
  onAirportCodePress,
  onCloseRequest,
}: LiveFlightBottomSheetProps) {
  const sheet = useRef<BottomSheetRef>(null)
  const isExpanded = usePulledUp(animatedIndex)
  // Lives here and not in the expanded card, because the layout effect below has to reset it for
  // each new selection.
  const [isAtTop, setAtTop] = useState(true)
  const top = useCardTop()

  const isOpen = useSelector(state => state.mapCards.card === 'flight')
  const selectedId = useSelector(state => state.mapFilters.filters.flightid)
  // The last id that was selected. It outlives the selection, so the key and the view count stay
  // the same while the sheet slides away.
  const [shownId, setShownId] = useState(selectedId)
  // Setting state during render makes React start over before it renders the children, so they
  // never see the old id with a new selection. The comparison ends the repetition, and a cleared
  // selection is ignored.
  if (selectedId && selectedId !== shownId) setShownId(selectedId)
  const mostTrackedViews = useSelector(state => state.mapMarkers.liveMostTrackedViews[shownId ?? ''])

  // biome-ignore lint/correctness/useExhaustiveDependencies: each selected flight begins anew.
  useLayoutEffect(() => {
    // The new details start unscrolled and may send no scroll event, so without this the header
    // would keep the shadow left from the previous flight.
    setAtTop(true)
    if (isOpen) sheet.current?.open()
    else sheet.current?.close()
  }, [isOpen, selectedId])

  // A page or a link wants the map to show a flight, perhaps the one whose card covers it.
  const isMapWanted = useSelector(state => !!state.search.checkLive)
  // An effect event reads the latest isExpanded without making the effect depend on it. Otherwise,
  // pulling the sheet up while the map is still wanted would collapse it again at once.
  const uncover = useEffectEvent(() => isExpanded && sheet.current?.collapse())
  useEffect(() => {
    if (isMapWanted) uncover()
  }, [isMapWanted])

  return (
    <BottomSheet2
      ref={sheet}
      index={-1}
      snapPoints={[flight?.isGroundVehicle ? LOW_VEHICLE : LOW, top]}
      animatedIndex={animatedIndex}
      onCloseRequest={onCloseRequest}
    >
      <Later>
        {flight && (
          <ExpandedFlightCard
            key={shownId}
            flight={flight}
            isCovered={!isExpanded}
            isAtTop={isAtTop}
            onScroll={setAtTop}
            isNearby={isNearby}
            onShare={onShare}
            onStationPress={() => {
              // Lowers the card before the station is shown, so that it does not go on covering
              // the map.
              sheet.current?.collapse()
              showStation(flight.station)
            }}
          />
        )}
      </Later>
      {flight && (
        <SummaryLayer sheet={animatedIndex} isExpanded={isExpanded}>
          {flight.isGroundVehicle ? (
            <GroundVehicleCard flight={flight} />
          ) : (
            <CollapsedFlightCard
              flight={flight}
              isLoading={isLoading}
              mostTrackedViews={mostTrackedViews}
              onAirportCodePress={onAirportCodePress}
            />
          )}
        </SummaryLayer>
      )}
    </BottomSheet2>
  )
}
