import { type Ref, useEffect, useImperativeHandle, useState } from 'react'
import { StyleSheet } from 'react-native'
import Animated from 'react-native-reanimated'
import { toggleControls } from '@/map/controlsVisibility'
import { FLEET_BAR, MENU_HEIGHT } from '@/map/heights'
import { hasMapCard } from '@/map/mapCardsSlice'
import type { MapController } from '@/map/mapController'
import { covered } from '@/platform/covered'
import { getState } from '@/store/access'
import { useSelector } from '@/store/hooks'
import { getDimensions, isIphoneNotch, isLandscape, isModeSplitView } from '@/ui/screen'
import { useBack } from '@/ui/useBack'
import { FleetBar } from './FleetBar'
import { FleetBody } from './FleetBody'

const aircraftAreThere = 3000 // ms after the mode began
const margin = 50 // around the aircraft when all of them are shown

/** A panel that folds away before the map reacts to anything. */
export interface FoldingPanel {
  isExpanded(): boolean
  collapse(): void
}

interface FleetTrackerProps {
  ref: Ref<FoldingPanel>
  fullScreen: boolean // the map stands beside the page column
  mapController: MapController
}

/** The panel of the fleet-tracker mode. */
export function FleetTracker(props: FleetTrackerProps) {
  const isFleetMode = useSelector(state => state.settings.map === 'fleet-tracker')
  return isFleetMode ? <FleetPanel {...props} /> : null
}

/** A bar at the foot of the map that pulls up a list over the whole of it. */
function FleetPanel({ ref, fullScreen, mapController }: FleetTrackerProps) {
  const [isExpanded, setExpanded] = useState(false)
  const [height, setHeight] = useState(() => getDimensions().height)
  const raised = useSelector(({ mapCards }) => mapCards.errorHeight + (mapCards.menuHide ? 0 : MENU_HEIGHT))
  const hasCard = useSelector(({ mapCards }) => hasMapCard(mapCards) || !!mapCards.card)
  const collapse = () => setExpanded(false)

  function expand() {
    if (!getState().mapCards.menuHide) toggleControls()
    setExpanded(true)
  }

  useImperativeHandle(ref, () => ({ isExpanded: () => isExpanded, collapse }))
  useBack(isExpanded, collapse)

  useEffect(() => {
    const timer = setTimeout(() => {
      const { scale } = getDimensions()
      const [side, top, bottom] = [margin * scale, 2 * margin * scale, (FLEET_BAR + margin) * scale]
      const edgePadding = { top, right: side, bottom, left: side }
      mapController('fitToElements', undefined, undefined, { force: true, edgePadding })
    }, aircraftAreThere)
    return () => clearTimeout(timer)
  }, [mapController])

  return (
    <Animated.View
      {...covered(hasCard && !isExpanded)} // the card lies over the bar
      pointerEvents="box-none"
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={[
        styles.panel,
        slide,
        {
          zIndex: isExpanded ? 4 : 0, // cards lie over the bar, the list over all but the main menu
          left: isIphoneNotch && isLandscape() ? 60 : 0,
          width: fullScreen ? isModeSplitView() : '100%',
          transform: [{ translateY: isExpanded ? 0 : height - FLEET_BAR - raised }],
        },
      ]}
    >
      <FleetBar isExpanded={isExpanded} onExpand={expand} onCollapse={collapse} />
      {/* On a wide map the main menu leaves the space below the raised bar free. */}
      {(isExpanded || !fullScreen) && <FleetBody isExpanded={isExpanded} onCollapse={collapse} />}
    </Animated.View>
  )
}

const slide = {
  transitionProperty: 'transform',
  transitionDuration: 200,
  transitionTimingFunction: 'ease-in-out',
} as const

const styles = StyleSheet.create({ panel: { position: 'absolute', top: 0, bottom: 0 } })
