/*
 * Turns requests to move the camera into calls on the map view. A request is dropped if the map is
 * absent or not ready, and positions are checked before they reach the view. The padding is worked
 * out from the store at the time of the call, so that cards, sheets and the page column do not
 * cover the target. Each move first tells the owner through `onMove` and then runs a moment later.
 */
import type { RefObject } from 'react'
import { getCurrentRouteName } from '@/core/navigation'
import { validate } from '@/geo/geometry'
import { zoomToAlt } from '@/geo/region'
import type { LatLng } from '@/platform/capabilities'
import type { EdgePadding, FitOptions, MapHandle, Region } from '@/platform/map/types'
import { dispatch, getState } from '@/store/access'
import { getDimensions, isIOS, isModeSplitView } from '@/ui/screen'
import { BANNER, CARD_HEIGHT, MENU_HEIGHT } from './heights'
import { hasFlightCard } from './mapCardsSlice'
import { setFitElements } from './mapMarkersSlice'

interface CameraOptions extends FitOptions {
  zoom?: number
  force?: boolean // fits the aircraft although nobody asked for it
}

/**
 * Ties each operation to the type of its target, so the compiler rejects, say, a single point for
 * `fitToCoordinates`.
 */
interface CameraTargets {
  animateCamera: object // a point; what is no position moves nothing
  animateToRegion: Region
  setCamera: object
  fitToCoordinates: object[]
  fitToElements: undefined
}

/** The one way to move the map's camera. */
export type MapController = <Operation extends keyof CameraTargets>(
  operation: Operation,
  target?: CameraTargets[Operation],
  duration?: number, // ms, 550 when left out
  options?: CameraOptions,
) => void

/** The width of the page column beside the map in physical pixels. */
export const edgePaddingWidth = () => isModeSplitView() * getDimensions().scale

// Keeps the target clear of the flight card and of the page column.
function defaultPadding(): Required<EdgePadding> {
  // Padding is in physical pixels, hence the factor `scale`. In split view the card covers nothing
  // at the bottom, but the column takes its width at the left.
  const hasCard = hasFlightCard(getState().mapCards)
  const isCovered = (hasCard && !isModeSplitView()) || getCurrentRouteName() === 'Filters'
  return {
    top: 0,
    right: 0,
    bottom: isCovered ? CARD_HEIGHT * getDimensions().scale : 0,
    left: hasCard ? edgePaddingWidth() : 0,
  }
}

/**
 * At a scale of 3 the right edge gets 24 * 3 + 56 * 3 = 240 physical pixels.
 */
const AIRCRAFT_MARGIN = 24 // points, so that none is cut off
const BUTTONS = 56 // points, of the column at the right

/** Keeps all aircraft that are found clear of what covers a part of the map now, or once its sheet is closed. */
function paddingOfAll(): Pick<FitOptions, 'edgePadding' | 'leastPadding'> {
  const { mapCards } = getState()
  const { height, scale } = getDimensions()
  const hasCard = hasFlightCard(mapCards)

  // Later rules win: the open filters take half the height even if a flight card is there as well.
  // With a height of 800 and a scale of 3 that is 400 points, or 1200 pixels.
  let covered = mapCards.menuHide ? 0 : MENU_HEIGHT
  if (mapCards.card === 'filters') covered = height / 2
  else if (hasCard) covered = isModeSplitView() ? 0 : CARD_HEIGHT
  const bottom = covered * scale
  const left = hasCard ? edgePaddingWidth() : 0
  const margin = AIRCRAFT_MARGIN * scale
  // `leastPadding` holds only what is really covered, without the margins, the banner and the
  // buttons.
  return {
    edgePadding: {
      top: margin + (BANNER.height + BANNER.padding) * scale,
      right: margin + BUTTONS * scale,
      bottom: margin + bottom,
      left: margin + left,
    },
    leastPadding: { bottom, left },
  }
}

/**
 * The caller's edges replace the defaults one by one, so giving only `top` keeps the others.
 * `animated` is added only when no options are given.
 */
const withDefaults = (options?: CameraOptions): CameraOptions =>
  options
    ? { ...options, edgePadding: { ...defaultPadding(), ...options.edgePadding } }
    : { edgePadding: defaultPadding(), animated: true }

export function makeMapController(
  map: RefObject<MapHandle | null>,
  isReady: () => boolean,
  onMove: () => void,
): MapController {
  // `onMove` runs at once, the move itself only after the current code has finished.
  function soon(move: () => void) {
    onMove()
    setTimeout(move, 1)
  }

  function animateCamera(view: MapHandle, center: LatLng, duration: number, options: CameraOptions) {
    const { zoom, edgePadding } = options
    // iOS gets the zoom as an altitude, set without animation before the centre starts to move.
    // Elsewhere zoom and centre travel in one camera.
    if (isIOS && zoom) view.animateCamera({ altitude: zoomToAlt(zoom) }, { duration: 0 })
    const camera = isIOS || !zoom ? { center } : { center, zoom }
    soon(() => view.animateCamera(camera, { duration, edgePadding }))
  }

  function fitToElements(view: MapHandle, duration: number, options: CameraOptions) {
    // Lowered before the fit, so that one request leads to one fit.
    dispatch(setFitElements(false))
    soon(() => {
      // Read inside the delayed call, so the markers are those in the store when the move starts.
      const points = getState().mapMarkers.data.map(marker => marker.coords)
      const [only] = points
      // A single aircraft is centred instead of fitted, and only that case uses `duration`.
      if (points.length > 1) view.fitToCoordinates(points.filter(validate), { ...options, animated: true })
      else if (validate(only)) animateCamera(view, only, duration, { edgePadding: options.edgePadding })
    })
  }

  return (operation, target, duration = 550, given) => {
    const view = map.current
    // Nothing is queued. A pending `fitElements` stays set, so a later call can still carry it
    // out.
    if (!view || !isReady()) return
    if (operation === 'fitToElements') {
      if (getState().mapMarkers.fitElements || given?.force)
        fitToElements(view, duration, given ?? paddingOfAll())
      return
    }
    const options = withDefaults(given)
    if (operation === 'fitToCoordinates') {
      const points = (target as object[]).filter(validate)
      soon(() => view.fitToCoordinates(points, options))
      return
    }
    if (!validate(target as LatLng)) return
    // Coordinates may arrive as text: '52.3' becomes 52.3.
    const center = {
      latitude: Number((target as LatLng).latitude),
      longitude: Number((target as LatLng).longitude),
    }
    if (operation === 'animateCamera') animateCamera(view, center, duration, options)
    else if (operation === 'setCamera')
      soon(() => view.setCamera({ center }, { edgePadding: options.edgePadding }))
    else soon(() => view.animateToRegion(target as Region, duration))
  }
}
