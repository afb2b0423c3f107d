import type { Size } from '@/platform/capabilities'
import { worldSize } from '@/platform/map/geo/mercator'
import { isSameView, type View } from '@/platform/map/geo/view'
import { sameProps } from '@/platform/map/sameProps'
import type { PolylineProps } from '@/platform/map/types'
import { GlCanvas } from './glCanvas'
import { type BuiltLine, buildLine } from './lineBuilder'
import { LinePainter } from './linePainter'

interface Line {
  props: PolylineProps
  built: BuiltLine
}

/** The plane of lines. It lies apart from the markers, which move without painting the lines again. */
export class Lines {
  private readonly lines = new Set<Line>()
  private painter?: LinePainter
  private written = false
  private drawn?: View // undefined when something has changed since
  private west = 0
  private east = 0
  private scale = 1
  private readonly canvas = new GlCanvas(gl => {
    this.painter = new LinePainter(gl)
    this.change()
  })
  readonly element = this.canvas.element

  constructor(private readonly redraw: () => void) {}

  resize(size: Size, scale: number) {
    this.scale = scale
    this.canvas.resize(size, scale)
    this.change()
  }

  /** Does beforehand what the first line would wait for. */
  prepare() {
    this.canvas.prepare()
  }

  remove() {
    this.canvas.remove()
  }

  create(props: PolylineProps): Line {
    return { props, built: buildLine(props) }
  }

  /** Takes over the properties of a line, also of a new one. */
  update(line: Line, props: PolylineProps) {
    if (!sameProps(line.props, props)) Object.assign(line, this.create(props))
    else if (this.lines.has(line)) return
    this.lines.add(line)
    this.change()
  }

  delete(line: Line) {
    this.lines.delete(line)
    this.change()
  }

  change() {
    this.written = false
    this.drawn = undefined
    this.redraw()
  }

  draw(view: View) {
    if (isSameView(this.drawn, view)) return
    this.drawn = view
    this.element.style.display = this.lines.size > 0 ? 'block' : 'none'
    if (this.lines.size === 0 || !this.canvas.start()) return
    if (!this.written) this.write()
    this.painter?.paint(view, this.copies(view), this.scale)
  }

  private write() {
    const lines = this.list().map(line => line.built)
    this.west = Math.min(...lines.map(line => line.west))
    this.east = Math.max(...lines.map(line => line.east))
    this.painter?.setLines(lines)
    this.written = true
  }

  // Copies of the world, as whole turns to the east, that bring a line into view.
  private copies(view: View) {
    const reach = Math.hypot(view.width, view.height) / 2 / worldSize(view.zoom)
    const first = Math.ceil(view.x - reach - this.east)
    const last = Math.floor(view.x + reach - this.west)
    return Array.from({ length: Math.max(0, last - first + 1) }, (_, i) => first + i)
  }

  /** From the lowest to the topmost. */
  list() {
    return [...this.lines].sort((a, b) => (a.props.zIndex ?? 0) - (b.props.zIndex ?? 0))
  }
}
