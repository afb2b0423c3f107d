import type { ScreenPoint, Size } from '@/platform/capabilities'
import { worldSize } from '@/platform/map/geo/mercator'
import { copiesAside, driftBetween, isSameView, type View, visiblePoints } from '@/platform/map/geo/view'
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
import { GlCanvas } from './glCanvas'
import { PictureAtlas, type Sprite } from './pictureAtlas'
import { PICTURE_NUMBERS, PicturePainter } from './picturePainter'

/** A marker that shows a picture: a record only, no element of the page. */
export interface PictureMarker extends MarkerRecord {
  sprite?: Sprite
}

const REACH = 100 // points that a picture may reach into view from outside

/** The plane of picture markers. */
export class Pictures {
  private readonly atlas = new PictureAtlas(() => this.changeLooks())
  private readonly markers = new Set<PictureMarker>()
  private order?: PictureMarker[] // from the lowest; undefined when it has to be sorted again
  private heading?: number // of the looks as written; undefined when they have to be written again
  private places = new Float32Array()
  private base?: View // for which the places were written; undefined when they have to be written again
  private drawn?: View // undefined when something has changed since
  private painter?: PicturePainter
  private scale = 1
  private readonly canvas = new GlCanvas(gl => this.build(gl))
  readonly element = this.canvas.element

  constructor(private readonly redraw: () => void) {}

  private build(gl: WebGL2RenderingContext) {
    this.painter = new PicturePainter(gl)
    this.atlas.build(gl)
    this.changeLooks()
  }

  resize(size: Size, scale: number) {
    this.scale = scale
    this.canvas.resize(size, scale)
    this.atlas.setScale(scale)
    this.changeLooks()
  }

  remove() {
    this.canvas.remove()
  }

  /** Takes over the properties of a marker, also of a new one. */
  update(marker: PictureMarker, props: MarkerProps) {
    const before = marker.props
    updateMarker(marker, props)
    if (!this.markers.has(marker) || props.image !== before.image)
      marker.sprite = props.image ? this.atlas.sprite(props.image) : undefined
    if (!this.markers.has(marker) || props.zIndex !== before.zIndex) {
      this.markers.add(marker)
      this.changeOrder()
    } else if (looksAlike(before, props)) {
      this.change()
    } else {
      this.changeLooks()
    }
  }

  delete(marker: PictureMarker) {
    this.markers.delete(marker)
    this.changeOrder()
  }

  private changeOrder() {
    this.order = undefined
    this.changeLooks()
  }

  private changeLooks() {
    this.heading = undefined
    this.change()
  }

  /** To be called after markers moved. */
  change() {
    this.base = undefined
    this.drawn = undefined
    this.redraw()
  }

  private sorted() {
    this.order ??= stacked(this.markers)
    return this.order
  }

  draw(view: View) {
    if (isSameView(this.drawn, view)) return
    this.drawn = view
    const markers = this.sorted()
    if (!this.canvas.start() || !this.painter || markers.length === 0) return
    if (this.heading !== view.heading) this.writeLooks(markers, view.heading)
    const drift = driftBetween(this.base, view)
    if (!drift) this.writePlaces(markers, view)
    this.painter.paint(markers.length, this.shifts(view, drift))
  }

  // Doubles up to here: 32-bit Mercator units would make markers shake at close zooms.
  private writePlaces(markers: PictureMarker[], view: View) {
    if (this.places.length !== markers.length * 2) this.places = new Float32Array(markers.length * 2)
    const { places } = this
    const scale = worldSize(view.zoom) * this.scale
    const angle = (view.heading * Math.PI) / 180
    const cos = Math.cos(angle) * scale
    const sin = Math.sin(angle) * scale
    for (let i = 0; i < markers.length; i++) {
      const marker = markers[i]!
      let east = marker.x - view.x
      east -= Math.round(east)
      const south = marker.y - view.y
      places[2 * i] = east * cos + south * sin
      places[2 * i + 1] = south * cos - east * sin
    }
    this.painter!.setPlaces(places)
    this.base = view
  }

  private shifts(view: View, { x, y } = { x: 0, y: 0 }) {
    const aside = copiesAside(view, REACH + Math.abs(x) + Math.abs(y))
    const world = worldSize(view.zoom) * this.scale
    const angle = (view.heading * Math.PI) / 180
    return Array.from({ length: 2 * aside + 1 }, (_, i) => ({
      x: x * this.scale + Math.cos(angle) * world * (i - aside),
      y: y * this.scale - Math.sin(angle) * world * (i - aside),
    }))
  }

  private writeLooks(markers: PictureMarker[], heading: number) {
    const looks = new Float32Array(markers.length * PICTURE_NUMBERS)
    markers.forEach((marker, i) => {
      const { sprite, props } = marker
      if (!sprite?.loaded) return // stays without size
      const { pixels, slot, enlarge } = sprite.loaded
      const { x, y } = props.anchor ?? BOTTOM_CENTER
      const angle = (angleOnScreen(marker, heading) * Math.PI) / 180
      // One by one: arrays in between would leave a megabyte behind for each answer of the live service.
      const at = i * PICTURE_NUMBERS
      looks[at] = -x * sprite.width * this.scale - 1
      looks[at + 1] = -y * sprite.height * this.scale - 1
      looks[at + 2] = pixels.width * enlarge
      looks[at + 3] = pixels.height * enlarge
      looks[at + 4] = Math.cos(angle)
      looks[at + 5] = Math.sin(angle)
      PictureAtlas.writeArea(sprite.loaded, looks, at + 6)
      looks[at + 10] = slot.sheet
      looks[at + 11] = props.opacity ?? 1
    })
    this.painter!.setLooks(looks)
    this.heading = heading
  }

  /**
   * The pressable marker under a point. Pictures have wide margins for the finger, and aircraft stand close together:
   * of several the nearest one counts, the topmost of equal ones.
   */
  markerAt(point: ScreenPoint, view: View) {
    let found: PictureMarker | undefined
    let least = Number.POSITIVE_INFINITY
    for (const marker of this.sorted()) {
      const { sprite, props } = marker
      if (!sprite?.loaded || !isPressable(marker)) continue
      for (const at of visiblePoints(view, marker, REACH)) {
        const angle = angleOnScreen(marker, view.heading)
        const distance = distanceInBox(point, at, sprite, props.anchor ?? BOTTOM_CENTER, angle)
        if (distance === undefined || distance > least) continue
        found = marker
        least = distance
      }
    }
    return found
  }

  /** All markers from the lowest to the topmost. */
  list(): readonly PictureMarker[] {
    return this.sorted()
  }
}

const looksAlike = (before: MarkerProps, after: MarkerProps) =>
  before.image === after.image &&
  before.anchor?.x === after.anchor?.x &&
  before.anchor?.y === after.anchor?.y &&
  before.rotation === after.rotation &&
  before.flat === after.flat &&
  before.opacity === after.opacity
