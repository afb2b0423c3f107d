/*
 * Draws one aircraft and moves it with as few React renders as possible. Reports reach receive
 * directly, from whoever got the marker through markerAdded, or by way of a changed data prop.
 * Outside a replay they go on to AircraftMotion, whose positions move the drawing and the label
 * through their handles. React renders again when a label is mounted or the look changes by more
 * than a turn. The latest report is this.data, which may be newer than the prop, and drawn
 * remembers the look on screen for the next comparison.
 */
import { createRef, PureComponent, type ReactElement } from 'react'
import { maxMarkersAnimation } from '@/api/constants/limits'
import { isEstimated } from '@/api/constants/sources'
import type { FlightMarker, MarkerInfo } from '@/api/markers/types'
import type { Playback } from '@/api/playback/playback'
import { serverSettings } from '@/api/settings'
import type { Units } from '@/format/unitChoice'
import { validate } from '@/geo/geometry'
import type { LatLng, ScreenPoint } from '@/platform/capabilities'
import { lazyPart } from '@/ui/frames/lazyPart'
import { isIOS } from '@/ui/screen'
import { getModel, smallIcons } from './aircraft/iconModels'
import type { LabelHandle } from './aircraft/labels/LiveFlightLabel'
import { getLabelInfo } from './aircraft/labels/labelParts'
import { AircraftDrawing, type DrawingHandle } from './aircraft/marker/AircraftDrawing'
import { AircraftMotion } from './aircraft/marker/AircraftMotion'
import { type AircraftLook, aircraftLook, looksSame } from './aircraft/marker/aircraftLook'
import type { MapOptions } from './mapOptionsSlice'

/**
 * The label code is fetched when a label is first needed, and the import is unwrapped to the
 * component itself.
 */
const LiveFlightLabel = lazyPart(
  async () => (await import('./aircraft/labels/LiveFlightLabel')).LiveFlightLabel,
)

/** A drawn position with what the aircraft reported there. */
interface MarkerPosition extends LatLng {
  alt: MarkerInfo['fal']
  speed?: number
  ts: number // seconds
}

export interface AircraftMarkerProps {
  data: FlightMarker
  id?: number
  selectedId?: number
  zoom: number
  /**
   * When missing it counts as 0 for stopping the motion, but as infinity for labels, so it neither
   * stops an aircraft nor gives it a label.
   */
  count?: number // aircraft on the map
  isFilteredOut?: boolean
  labels: boolean
  maxVisibleLabels?: number
  mapOptions: Partial<MapOptions>
  units?: Units
  isMostTracked?: boolean
  isEmergency?: boolean
  playback?: Playback
  lastFlightCardTS?: number // of the position that the open card shows
  isReplay?: boolean
  onPress?(marker: QZMarker, point: ScreenPoint): void
  /**
   * Called for this marker whether it is selected or not. isReport is false for positions between
   * two reports, and previousSource is false unless the kind of source changed.
   */
  markerSelectedMoved?(
    id: string,
    position: MarkerPosition,
    isReport: boolean,
    previousSource: string | false,
    source: string,
  ): void
  markerAdded?(marker: QZMarker): void
  markerRemoved?(id: string): void
  updateFlightCard?(flight: { id: number }): void
}

const MINUTE = 60_000
/**
 * Shared by the markers, so that a thousand aircraft of one airline ask for its logo once.
 */
const preloaded = new Set<string>()
const AFTER_START = 5000 // ms

async function preload(picture: string) {
  const { images } = await import('@/platform/images')
  images.preload([picture])
}

/** Flight cards show the logo at once. The first aircraft and the map itself come before the logos. */
function preloadLogo(airline: string) {
  if (!airline || preloaded.has(airline)) return
  // Noted before the load, so other markers do not ask during the wait. A failed load is not
  // repeated from here.
  preloaded.add(airline)
  const logo = `${serverSettings.content}/airline_logos/m/${encodeURIComponent(airline)}.png`
  setTimeout(() => preload(logo).catch(() => {}), AFTER_START) // a card asks for it again
}

/**
 * Fields that change as an aircraft simply flies on. A change in these alone does not make the
 * open card ask for news.
 */
const movingFields = new Set(['fch', 'angle', 'fal', 'speed', 'vspeed'])
const saysMore = (before: MarkerInfo, now: MarkerInfo) =>
  Object.entries(now).some(
    ([field, value]) => !movingFields.has(field) && value !== before[field as keyof MarkerInfo],
  )

/** One aircraft on the map: its pictures, its label and its way between two reports. */
export class QZMarker extends PureComponent<AircraftMarkerProps> {
  private readonly drawing = createRef<DrawingHandle>()
  private readonly label = createRef<LabelHandle>()
  /**
   * The look on screen and the element made for it; undefined while nothing is drawn.
   */
  private drawn?: { look: AircraftLook; element: ReactElement }
  /**
   * The motion gets a function for the props, since these are replaced at each render and a copy
   * would go stale. The last argument receives the positions it works out between reports.
   */
  private readonly motion = new AircraftMotion(
    this.props.data,
    () => this.props,
    position => {
      this.moveTo(position)
      this.tellMove(position, false, false)
    },
  )

  /** The last report. */
  data = this.props.data

  get position() {
    return this.motion.position
  }
  get isSelected() {
    // Without the check of id, a marker without one would count as selected whenever nothing is.
    const { id, selectedId } = this.props
    return !!id && id === selectedId
  }

  override componentDidMount() {
    // Hands over the instance itself, through which later reports can come without a render.
    this.props.markerAdded?.(this)
    preloadLogo(this.data.info.air)
    if (!this.props.isReplay) this.motion.animate()
  }

  override componentDidUpdate(before: AircraftMarkerProps) {
    const { data, count = 0, playback } = this.props
    if (count > maxMarkersAnimation && !playback?.playing) this.motion.stop()
    if (playback?.enabled) this.followPlayback(playback, before.playback)
    // A report that was already handed to receive may arrive again as a prop; receive knows it by
    // identity and ignores it.
    if (data !== before.data) this.receive(data)
  }

  override componentWillUnmount() {
    // Stopped first, so that no further step moves a marker that is gone.
    this.motion.stop()
    this.props.markerRemoved?.(this.data.id)
  }

  /**
   * Takes the next report. A thousand come at once and few of them change a picture: the map hands them over here,
   * and React hears only of those that do.
   */
  receive(data: FlightMarker) {
    const before = this.data
    if (data === before) return
    // Replaced before the rest, as the card, the motion and the look read this.data; the old
    // report lives on in before for comparison.
    this.data = data
    if (this.props.isReplay) this.moveTo(data.coords as LatLng)
    else {
      if (this.isSelected) this.refreshCard(before.info)
      this.takeReport(before.info)
    }
    // Comes after the report was taken, because the heading is that of the motion.
    const look = this.look()
    // A mounted label may have new text, so it forces a render. Otherwise one is needed just when
    // the look differs and a turn is not enough. It must be forced: neither props nor state have
    // changed.
    if (this.label.current || !(this.isDrawnAs(look) || this.turnTo(look))) this.forceUpdate()
  }

  // Most changes of a picture are turns by a degree or two.
  private turnTo(look: AircraftLook | null) {
    const { drawn } = this
    // The old look with the new rotation equals the new look exactly when nothing but the rotation
    // differs.
    if (!look || !drawn || !looksSame({ ...drawn.look, rotation: look.rotation }, look)) return false
    // A drawing that is not mounted, or that declines the turn, leaves the change to a full
    // render.
    if (!this.drawing.current?.turn(look.rotation)) return false
    // Without this the next report would be compared with an angle that is no longer on screen.
    drawn.look = look
    return true
  }

  private followPlayback({ playing, rate }: Playback, before?: Playback) {
    // A changed rate starts the motion anew, also in the middle of playing. Without earlier
    // playback it counts as a start.
    if (playing && (!before?.playing || rate !== before.rate)) this.motion.animate()
    if (!playing && before?.playing) this.motion.stop()
  }

  private refreshCard(before: MarkerInfo) {
    const { id, lastFlightCardTS, updateFlightCard } = this.props
    const { data } = this
    // With a card at 0 ms, a report at 60,000 is not yet news and one at 60,001 is. Other changes,
    // such as a new source, count at once. Having no card time counts as 0, so the card is
    // refreshed.
    if (data.info.fch - (lastFlightCardTS ?? 0) > MINUTE || saysMore(before, data.info))
      updateFlightCard?.({ id: id! })
  }

  private takeReport({ source: previousSource }: MarkerInfo) {
    const { data } = this
    // When the motion does not take the report, the aircraft stays where it is and nobody is told
    // of a move.
    if (!this.motion.report(data)) return

    const position = data.coords as LatLng
    this.moveTo(position)
    const { source } = data.info
    // A change between two sources that are not estimated is no other kind, and false is passed
    // on. From or to an estimated one, the previous source is.
    const isOtherKind = source !== previousSource && (isEstimated(source) || isEstimated(previousSource))
    this.tellMove(position, true, isOtherKind && previousSource)
    this.motion.animate()
  }

  private moveTo(position: LatLng) {
    // Goes past React. A handle is null while its part is not mounted, and the step is then left
    // out.
    this.drawing.current?.setCoordinates(position)
    this.label.current?.setCoordinates(position)
  }

  private tellMove({ latitude, longitude }: LatLng, isReport: boolean, previousSource: string | false) {
    const { data } = this
    const { fal, speed, fch, source } = data.info
    // The time is cut from milliseconds to whole seconds: 12,999 becomes 12. Altitude, speed and
    // time are those of the last report, also for a position between two.
    const position = { latitude, longitude, alt: fal, speed, ts: Math.floor(fch / 1000) }
    this.props.markerSelectedMoved?.(data.id, position, isReport, previousSource, source)
  }

  /**
   * An arrow function kept in a field: it is bound to this marker and stays the same for each
   * element.
   */
  private press = (point: ScreenPoint) => this.props.onPress?.(this, point)

  private hasLabel() {
    // The limit itself is excluded: with maxVisibleLabels at 50, 49 aircraft have labels and 50
    // have none. The selected one and those of a replay have theirs regardless.
    const { count = Number.POSITIVE_INFINITY, maxVisibleLabels = 0, labels, isReplay } = this.props
    return (labels && count < maxVisibleLabels) || this.isSelected || isReplay
  }

  private coordinate() {
    // A replay places the aircraft exactly where the report says; live, it is wherever the motion
    // has brought it.
    return this.props.isReplay ? this.data.coords : this.motion.position
  }

  private look() {
    // Null stands for a position that cannot be drawn, and the marker then shows nothing.
    if (!validate(this.coordinate())) return null
    const { info } = this.data
    // In a replay an angle of 0 or none falls back to the heading of the motion.
    const heading = (this.props.isReplay && info.angle) || this.motion.heading
    return aircraftLook(this.props, info, heading, this.isSelected)
  }

  private isDrawnAs(look: AircraftLook | null) {
    // Nothing to draw and nothing drawn also count as the same, which spares a render for an
    // aircraft that stays invisible.
    return look && this.drawn ? looksSame(this.drawn.look, look) : !look && !this.drawn
  }

  // The same element again costs React nothing.
  private draw(look: AircraftLook, coordinate: LatLng) {
    // The coordinate is fixed when the element is made. Later moves and turns reach the drawing
    // through its handle, and reusing the element keeps React from undoing them.
    if (!this.drawn || !this.isDrawnAs(look)) {
      const common = { id: this.data.id, coordinate, onPress: this.press }
      this.drawn = { look, element: <AircraftDrawing ref={this.drawing} {...look} {...common} /> }
    }
    return this.drawn.element
  }

  override render() {
    const look = this.look()
    if (!look) {
      // What shows again later begins anew where the aircraft is then.
      this.drawn = undefined
      return null
    }
    const { zoom, mapOptions, units } = this.props
    const { id, info } = this.data
    const coordinate = this.coordinate() as LatLng
    const drawing = this.draw(look, coordinate)
    // The type guard on the options is what lets the label code below take them as complete.
    if (!units || !hasLabelOptions(mapOptions) || !this.hasLabel()) return drawing

    // A small icon brings the label 5 points closer: at zoom 7 the margin is 20 - 5 - 3 = 12, and
    // 17 for other icons. Zoom 6 still starts from 15.
    const isSmall = smallIcons.includes(getModel(info.model))
    return (
      <>
        {drawing}
        <LiveFlightLabel
          ref={this.label}
          {...getLabelInfo(mapOptions, info)}
          flightId={id}
          coordinate={coordinate}
          margin={(zoom > 6 ? 20 : 15) - (isSmall ? 5 : 0) - 3}
          isSelected={this.isSelected}
          isIOS={isIOS}
          units={units}
        />
      </>
    )
  }
}

// The replay and the augmented-reality map give no options and show no labels.
const hasLabelOptions = (options: Partial<MapOptions>): options is MapOptions =>
  !!options.aircraftLabelOptions
