import type { NavigationState } from '@react-navigation/native'
import { useEffect, useRef, useState } from 'react'
import type { LayoutChangeEvent } from 'react-native'
import { getCurrentRouteName, isStackOpen } from '@/core/navigation'
import type { RouteName } from '@/core/routeNames'
import { hideControls, returnControls } from '@/map/controlsVisibility'
import { hasMapCard, toggleModeSplitViewFocus, toggleStackOpen } from '@/map/mapCardsSlice'
import { dispatch, getState } from '@/store/access'
import { isModeSplitView, setDimensions } from '@/ui/screen'
import { isDual, isFullScreen } from './pages'

// The page has faded in before the map moves aside.
const mapMovesAfter = 380

function isMapIdle() {
  const { mapCards, settings } = getState()
  return !hasMapCard(mapCards) && settings.map === 'live'
}

// What a card has hidden comes back with it.
const hideShownControls = () => getState().mapCards.menuHide || hideControls()

/** Where the pages stand: over the whole window, or in a column beside the map. */
export function usePageColumn(firstPage: RouteName) {
  const startsWithPage = firstPage !== 'Empty'
  const [isCovering, setCovering] = useState(startsWithPage && isFullScreen(firstPage))
  const [isOpen, setOpen] = useState(startsWithPage)
  const [splitWidth, setSplitWidth] = useState(isModeSplitView)
  const [isMapAside, setMapAside] = useState(startsWithPage)
  const lastPage = useRef<string>('')
  const moveTimer = useRef<ReturnType<typeof setTimeout>>(undefined)

  function measure({ nativeEvent }: LayoutChangeEvent) {
    const { width, height } = nativeEvent.layout
    setDimensions({ width, height })
    const newSplitWidth = isModeSplitView()
    if (newSplitWidth > 0 && splitWidth === 0 && isOpen) setMapAside(true)
    setSplitWidth(newSplitWidth)
  }

  function openColumn(page: string) {
    setOpen(true)
    if (splitWidth === 0) return
    if (isDual(page) || isMapIdle()) hideShownControls()
    clearTimeout(moveTimer.current)
    moveTimer.current = setTimeout(() => setMapAside(true), mapMovesAfter)
  }

  function closeColumn() {
    setOpen(false)
    clearTimeout(moveTimer.current)
    setMapAside(false)
  }

  function handleNavigationChange(state?: NavigationState) {
    const current = getCurrentRouteName()
    // New params of the same page move nothing.
    if (!state || current === lastPage.current) return
    lastPage.current = current

    const page = state.routes[state.index]!.name
    // What slides away from above the map keeps its width.
    if (page !== 'Empty') setCovering(isFullScreen(page))
    if (page !== 'Empty' && !isOpen) openColumn(page)
    else if (page === 'Empty' && isOpen) closeColumn()

    dispatch(toggleStackOpen(isStackOpen()))
  }

  // A wide window opens without the map's controls, and loses them when it becomes wide beside a page.
  const isStart = useRef(true)
  // biome-ignore lint/correctness/useExhaustiveDependencies: opening a page has rules of its own.
  useEffect(() => {
    if (splitWidth > 0 && (isOpen || isStart.current)) hideShownControls()
    isStart.current = false
  }, [splitWidth])

  const isBesideMap = splitWidth > 0 && isOpen
  const wasBesideMap = useRef(false)
  useEffect(() => {
    dispatch(toggleModeSplitViewFocus(isBesideMap))
    if (isBesideMap) wasBesideMap.current = true
    // In a window that has become narrow meanwhile the page still lies over the map.
    if (isOpen || !wasBesideMap.current) return
    wasBesideMap.current = false
    returnControls()
  }, [isBesideMap, isOpen])

  return {
    isCovering,
    isOpen,
    splitWidth,
    // What pushes the map to the right.
    spacer: isBesideMap && !isCovering ? (isMapAside ? splitWidth : 0) : undefined,
    measure,
    handleNavigationChange,
  }
}
