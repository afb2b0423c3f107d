/*
 * Lays planes of lines, content markers and pictures over a map library's canvas inside one host
 * element. When the ground has been painted, its view is stored and the planes are drawn from that
 * stored view, so both stay aligned while the camera moves on. Changes in the planes alone come
 * through the shared `frameEnd` and end in the same drawing method. Presses are tried on the
 * markers from the top plane down, while polygons are looked up by their place on the ground. The
 * constructor connects all of this and `remove` takes it apart.
 */
import type { Map as GlMap } from 'maplibre-gl'
import type { LatLng, ScreenPoint } from '@/platform/capabilities'
import { device } from '@/platform/device'
import { cameraCalls } from './cameraControl'
import { Lines } from './canvas/lines'
import { Pictures } from './canvas/pictures'
import { Contents } from './content/contents'
import { FrameEnd } from './frameEnd'
import { coordinateOf, nearestCopy, placeOf } from './geo/mercator'
import { placeAt, pointOf, regionOf, type View } from './geo/view'
import { Ground } from './ground/ground'
import { holdPainting } from './ground/holdPainting'
import { choosePalette, sameLook } from './ground/palettes'
import { slideGround } from './ground/slidingGround'
import { applyLimits, createLibraryMap, sameLimits } from './libraryMap'
import type { MarkerRecord } from './markers'
import { PressListener } from './presses/pressListener'
import { QUIET, reportRegions } from './regionReports'
import { Shapes } from './shapes/shapes'
import { drawSnapshot } from './snapshot'
import type { MapHandle, MapViewProps } from './types'

const LINES_WAIT = 1500 // ms after the ground; the markers come first

interface WebMapEvents {
  /** How many copies of a content marker are needed now. */
  copies(count: number): void
  /** A marker with a title was pressed, or something else after it. */
  callout(marker?: MarkerRecord): void
}

/** A map in an element of the page: the ground with its shapes, and above it the planes of lines and markers. */
export class WebMap {
  readonly shapes: Shapes
  readonly lines: Lines
  readonly contents: Contents
  readonly pictures: Pictures
  readonly handle: MapHandle
  baseDraws = 0

  private readonly map: GlMap
  private readonly camera: ReturnType<typeof cameraCalls>
  private readonly ground: Ground
  private readonly frameEnd = new FrameEnd(() => this.drawPlanes())
  private readonly presses: PressListener
  private readonly sizes = new ResizeObserver(() => this.resize())
  private readonly stopReports: () => void
  private readonly stopWindow = device.onWindowChange(() => this.resize()) // its density may change alone
  /**
   * CSS pixels of the host. Stays at zero until `resize` first finds the host in sight, and keeps
   * the last visible size while it is hidden.
   */
  private size = { width: 0, height: 0 }
  /**
   * Zero matches no real density, so the first visible `resize` always sets up the planes.
   */
  private scale = 0
  private painted?: View // by the ground
  private isHidden = false
  private isReportDue = false // since the map was hidden
  private stopHold?: () => void
  private linesTimer?: number

  constructor(
    readonly host: HTMLElement,
    private props: MapViewProps,
    private readonly events: WebMapEvents,
  ) {
    const palette = choosePalette(props)
    // The height is passed as a function because `size` is still zero here and changes later.
    const map = createLibraryMap(host, props, palette, () => this.size.height)
    // `view` reads this field, so it has to be set before `view` is handed to anything below.
    this.map = map
    slideGround(map, this.view, () => this.scale)
    this.ground = new Ground(map, palette)
    this.shapes = new Shapes(map)
    this.lines = new Lines(this.frameEnd.change)
    this.contents = new Contents(this.frameEnd.change, events.copies)
    this.pictures = new Pictures(this.frameEnd.change)
    // The order is the stacking order from below; `takeSnapshot` lists its parts the same way.
    host.append(this.lines.element, this.contents.under, this.pictures.element, this.contents.over)
    this.camera = cameraCalls(map, this.view)
    this.handle = {
      ...this.camera.calls,
      pointForCoordinate: async coordinate => this.pointOf(coordinate),
      takeSnapshot: () => this.takeSnapshot(),
    }
    // With a listener, `goOn` is left to the hold on painting; without one there is nothing to
    // wait for and it runs at once.
    if (props.onGroundReady) this.stopHold = holdPainting(map, this.ground, this.goOn)
    else this.goOn()
    this.resize()
    this.sizes.observe(host)
    map.on('render', () => this.groundPainted())
    // Under a finger every frame counts, and a running animation takes some of each.
    map.on('dragstart', () => this.contents.pause())
    map.on('dragend', () => this.contents.goOn())
    // The callbacks read `this.props` when they run, so handlers replaced through `setProps` take
    // effect without connecting again.
    this.stopReports = reportRegions(map, {
      moving: () => this.props.onRegionChange?.(regionOf(this.view())),
      rested: () => this.reportRest(),
    })
    this.presses = new PressListener(host, {
      pressMarker: point => this.pressMarker(point),
      groundPress: point => this.groundPress(point),
      doubleTap: point => this.zoomIn(point),
      longPress: () => this.props.onLongPress?.(),
      drag: () => this.props.onPanDrag?.(),
    })
  }

  /**
   * Timers, listeners and observers end before the library's map is removed, so that none of them
   * calls into a map that is gone.
   */
  remove() {
    this.stopHold?.()
    // `prepareLines` overwrites this field each time it waits again, so the latest timer is the
    // one to clear.
    clearTimeout(this.linesTimer)
    this.presses.remove()
    this.sizes.disconnect()
    this.stopReports()
    this.stopWindow()
    this.frameEnd.stop()
    this.ground.stop()
    this.shapes.stop()
    this.lines.remove()
    this.pictures.remove()
    this.map.remove()
    this.host.replaceChildren()
  }

  setProps(props: MapViewProps) {
    const before = this.props
    this.props = props
    // Palette and limits are touched only where their own properties differ, since a parent may
    // pass a new object for other reasons.
    if (!sameLook(before, props)) this.ground.setPalette(choosePalette(props))
    if (!sameLimits(before, props)) applyLimits(this.map, props)
  }

  readonly view = (): View => {
    const { lng: longitude, lat: latitude } = this.map.getCenter()
    const place = placeOf({ latitude, longitude })
    // The app counts zooms one higher than the library: 5 there is 6 here. The size comes from the
    // last visible `resize`, not from the page.
    return { ...place, ...this.size, zoom: this.map.getZoom() + 1, heading: this.map.getBearing() }
  }

  /** Points from the map's top left corner to the nearest copy of a place. */
  pointOf(coordinate: LatLng): ScreenPoint {
    const view = this.view()
    const { x, y } = placeOf(coordinate)
    return pointOf(view, nearestCopy(x, view.x), y)
  }

  // A map that is pushed out of sight keeps its picture and its camera as they are.
  private resize() {
    const { clientWidth: width, clientHeight: height } = this.host
    // One pixel or less in either direction counts as out of sight. Returning here leaves the old
    // size in place for `view`.
    this.isHidden = width <= 1 || height <= 1
    if (this.isHidden) return
    const scale = device.window().scale
    if (width !== this.size.width || height !== this.size.height || scale !== this.scale) {
      this.size = { width, height }
      this.scale = scale
      this.lines.resize(this.size, scale)
      this.contents.resize(scale)
      this.pictures.resize(this.size, scale)
      // `QUIET` goes along as event data and comes from the module that reports regions, which
      // lets it tell this resize from a movement.
      this.camera.throughResize(() => this.map.resize(QUIET))
      this.map.redraw() // a resized canvas is empty
    }
    this.frameEnd.change() // what changed out of sight shows now
    if (this.isReportDue) this.reportRest()
  }

  private reportRest() {
    // Rests while hidden are remembered as one flag. The next visible `resize` calls this again,
    // which clears the flag and reports once, however often the map came to rest meanwhile.
    this.isReportDue = this.isHidden
    if (!this.isHidden) this.props.onRegionChangeComplete?.(regionOf(this.view()))
  }

  /** What follows the first ground. */
  private readonly goOn = () => {
    this.props.onGroundReady?.()
    this.prepareLines()
  }

  private groundPainted() {
    this.baseDraws++
    // Stored before drawing, because `drawPlanes` takes its view from here.
    this.painted = this.view()
    this.frameEnd.drawNow()
  }

  private prepareLines() {
    // A map still moving after the wait gets another full one: busy at 1500 ms, it is asked again
    // at 3000 ms.
    this.linesTimer = window.setTimeout(
      () => (this.map.isMoving() ? this.prepareLines() : this.lines.prepare()),
      LINES_WAIT,
    )
  }

  // The camera may have moved on since the ground was painted: the planes keep to the ground.
  private drawPlanes() {
    // Before the first painting there is no view to align with, and a hidden map keeps its
    // picture.
    if (!this.painted || this.isHidden) return
    this.lines.draw(this.painted)
    this.contents.draw(this.painted)
    this.pictures.draw(this.painted)
  }

  private async takeSnapshot() {
    const { map, lines, contents, pictures } = this
    const canvas = map.getCanvas()
    // Asking again for the same kind of context returns the existing one, so this creates nothing
    // on a WebGL 2 canvas. A lost context would leave the ground out of the picture.
    if (canvas.getContext('webgl2')?.isContextLost()) throw new Error('The map cannot be drawn.')
    const parts = [canvas, lines.element, contents.under, pictures.element, contents.over]
    // `drawSnapshot` runs this callback right before it copies the canvases. The ground is redrawn
    // first so that `painted` is fresh; then the planes are marked as changed and drawn to that
    // view.
    return drawSnapshot(this.host, parts, this.size, this.scale, () => {
      map.redraw()
      lines.change()
      pictures.change()
      this.drawPlanes()
    })
  }

  /**
   * Tries the planes from top to bottom, the reverse of their stacking order, so the marker seen
   * uppermost wins. The result tells the listener whether a marker took the press.
   */
  private pressMarker(point: ScreenPoint) {
    const view = this.view()
    const { contents, pictures } = this
    const marker =
      contents.markerAt(point, view, contents.over) ??
      pictures.markerAt(point, view) ??
      contents.markerAt(point, view, contents.under)
    // Runs for a miss too: `undefined` closes a callout that an earlier press opened.
    this.events.callout(marker?.props.title ? marker : undefined)
    if (marker) this.press(marker, point)
    return !!marker
  }

  press(marker: MarkerRecord, { x, y }: ScreenPoint) {
    // Presses arrive in CSS pixels and `onPress` expects physical ones: x = 100 at a scale of 3
    // becomes 300.
    const { scale } = device.window()
    marker.props.onPress?.({ x: x * scale, y: y * scale })
  }

  private groundPress(point: ScreenPoint) {
    const polygon = this.shapes.polygonAt(placeAt(this.view(), point))
    // Returns the action instead of running it, so the caller settles whether and when it happens;
    // without a polygon the result is empty.
    return polygon && (() => polygon.onPress?.())
  }

  private zoomIn(point: ScreenPoint) {
    // Left out means on, so only an explicit `false` stops the zoom.
    if (this.props.zoomEnabled === false) return
    const { longitude, latitude } = coordinateOf(placeAt(this.view(), point))
    // The library wants longitude first. The place named here stays under the finger while the map
    // zooms.
    const around: [number, number] = [longitude, latitude]
    // `essential` keeps the movement even where the user prefers reduced motion.
    this.map.easeTo({ zoom: this.map.getZoom() + 1, around, duration: 300, essential: true })
  }

  /** All markers in the order in which they are drawn. */
  markers(): (MarkerRecord & { sprite?: { uri: string } })[] {
    // From below to above, so the last entry is the topmost marker.
    const { contents, pictures } = this
    return [...contents.list(contents.under), ...pictures.list(), ...contents.list(contents.over)]
  }
}
