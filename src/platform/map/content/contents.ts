import type { ScreenPoint } from '@/platform/capabilities'
import { nearestCopy } from '@/platform/map/geo/mercator'
import {
  copiesAside,
  driftBetween,
  isWithin,
  pointOf,
  type View,
  visiblePoints,
} from '@/platform/map/geo/view'
import {
  angleOnScreen,
  BOTTOM_CENTER,
  distanceInBox,
  isPressable,
  type MarkerRecord,
  stacked,
  updateMarker,
} from '@/platform/map/markers'
import type { MarkerProps } from '@/platform/map/types'

/** A marker that shows elements of the page, in one holder for each copy of the world that comes into view. */
export interface ContentMarker extends MarkerRecord {
  holders: Holder[]
}

interface Holder {
  element: HTMLElement // stands at the marker's place
  box: HTMLElement // holds the content and is shifted by the anchor
  transform?: string
  isPicture?: boolean
  isFar?: boolean
}

const TOP_PLANE = 9 // markers from this zIndex up lie over the pictures, the others under them
const REACH = 300 // points that content may reach into view from outside
const FAR = 600 // points outside of the view: what lies further away is not drawn

/**
 * Two layers of elements, under and over the pictures. While the map moves sideways each layer moves as a whole;
 * a marker's own element is touched only when the marker moves or the map zooms.
 */
export class Contents {
  readonly under = createLayer()
  readonly over = createLayer()
  private readonly markers = new Set<ContentMarker>()
  private readonly moved = new Set<ContentMarker>()
  private readonly paused: Animation[] = []
  private base?: View // for which the markers were placed
  private copies = 1
  private scale = 1

  /** `onCopies` hears how many holders each marker needs. */
  constructor(
    private readonly redraw: () => void,
    private readonly onCopies: (count: number) => void,
  ) {}

  resize(scale: number) {
    this.scale = scale
    this.base = undefined
    this.redraw()
  }

  /** Takes over the properties and holders of a marker, also of a new one. */
  update(marker: ContentMarker, props: MarkerProps, holders: Holder[]) {
    const { anchor = BOTTOM_CENTER, opacity = 1, zIndex = 0 } = props
    updateMarker(marker, props)
    for (const old of marker.holders) if (!holders.includes(old)) old.element.remove()
    marker.holders = holders
    const layer = zIndex < TOP_PLANE ? this.under : this.over
    for (const { element, box } of holders) {
      if (element.parentNode !== layer) layer.append(element)
      element.style.zIndex = `${zIndex}`
      element.style.opacity = `${opacity}`
      box.style.transform = `translate(${-100 * anchor.x}%, ${-100 * anchor.y}%)`
    }
    this.markers.add(marker)
    this.move(marker)
  }

  delete(marker: ContentMarker) {
    for (const { element } of marker.holders) element.remove()
    this.markers.delete(marker)
    this.moved.delete(marker)
  }

  move(marker: ContentMarker) {
    this.moved.add(marker)
    this.redraw()
  }

  draw(view: View) {
    const drift = driftBetween(this.base, view)
    if (!drift) this.base = view
    for (const marker of drift ? this.moved : this.markers) this.place(marker, this.base!)
    this.moved.clear()
    const shift = this.translate(drift ?? { x: 0, y: 0 })
    for (const layer of [this.under, this.over]) if (layer.firstChild) layer.style.transform = shift
    this.countCopies(view)
  }

  private countCopies(view: View) {
    const copies = copiesAside(view, REACH) * 2 + 1
    if (copies === this.copies) return
    this.copies = copies
    this.onCopies(copies)
  }

  private place(marker: ContentMarker, base: View) {
    const x = nearestCopy(marker.x, base.x) - (marker.holders.length >> 1)
    const angle = angleOnScreen(marker, base.heading)
    marker.holders.forEach((holder, copy) => {
      const point = pointOf(base, x + copy, marker.y)
      const isFar = !isWithin(point, base, FAR)
      // Browsers go through all that could show whenever something moves.
      if (isFar !== !!holder.isFar) holder.element.style.visibility = isFar ? 'hidden' : ''
      holder.isFar = isFar
      if (isFar) return
      const place = this.translate(point)
      const transform = angle ? `${place} rotate(${angle}deg)` : place
      if (transform === holder.transform) return
      holder.transform = transform
      holder.element.style.transform = transform
    })
  }

  // On whole pixels text stays sharp, and a slow marker's element is left alone in most frames.
  private translate({ x, y }: ScreenPoint) {
    return `translate(${Math.round(x * this.scale) / this.scale}px, ${Math.round(y * this.scale) / this.scale}px)`
  }

  /** Lets all that moves inside the markers stand still until `goOn`. */
  pause() {
    const running = [this.under, this.over]
      .flatMap(layer => layer.getAnimations({ subtree: true }))
      .filter(({ playState }) => playState === 'running')
    for (const animation of running) animation.pause()
    this.paused.push(...running)
  }

  goOn() {
    for (const animation of this.paused.splice(0)) animation.play()
  }

  /** The topmost pressable marker of a layer under a point. */
  markerAt(point: ScreenPoint, view: View, layer: HTMLElement) {
    return this.list(layer).findLast(marker => {
      const { offsetWidth: width, offsetHeight: height } = marker.holders[0]!.box
      const { anchor = BOTTOM_CENTER } = marker.props
      const angle = angleOnScreen(marker, view.heading)
      return (
        isPressable(marker) &&
        visiblePoints(view, marker, REACH).some(
          at => distanceInBox(point, at, { width, height }, anchor, angle) !== undefined,
        )
      )
    })
  }

  /** The markers of a layer from the lowest to the topmost. */
  list(layer: HTMLElement) {
    return stacked(this.markers).filter(marker => marker.holders[0]?.element.parentNode === layer)
  }
}

function createLayer() {
  const layer = document.createElement('div')
  layer.style.cssText = 'position:absolute;left:0;top:0;pointer-events:none;will-change:transform'
  return layer
}

export function createHolder(): Holder {
  const element = document.createElement('div')
  element.style.cssText = 'position:absolute;left:0;top:0;contain:layout style'
  const box = document.createElement('div')
  box.style.cssText = 'position:absolute;left:0;top:0;width:max-content'
  element.append(box)
  return { element, box }
}

/** For a marker that moves again and again: the browser keeps a picture of its element and only shifts that. */
export function keepAsPicture({ holders }: ContentMarker) {
  for (const holder of holders) {
    if (!holder.isPicture) holder.element.style.willChange = 'transform'
    holder.isPicture = true
  }
}
