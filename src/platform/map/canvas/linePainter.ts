/*
 * Paints lines as instanced strips of four corners, one strip for each pair of neighbouring
 * places. `setLines` packs the records of all lines into one buffer, and `paint` sets the view and
 * draws that buffer once for each copy of the world. A second buffer holds how far into its dash
 * pattern each place lies; it depends on the zoom and is written again by `paint` when needed. The
 * vertex shader spans a box around the visible part of a piece, and the fragment shader cuts the
 * exact shape out of it.
 */
import { worldSize } from '@/platform/map/geo/mercator'
import type { View } from '@/platform/map/geo/view'
import { compileProgram, instanceAttributes } from './glCanvas'
import { type BuiltLine, LINE_RECORD } from './lineBuilder'

// One instance is the piece from `a` to `b`; it also sees the places before and after, where the joins are.
// Places travel as the sum of two 32-bit numbers, which keeps them exact at every zoom. At a join each piece
// ends at the line that halves the corner, so that translucent lines show no darker dots.
const vertex = `
in vec4 place0;
in vec4 place1;
in vec4 place2;
in vec4 place3;
in float last0;   // 1 at the last place of a line
in float last1;
in float last2;
in vec4 color1;
in vec4 color2;
in vec3 stroke1;  // half width, dash, gap; points
in float way1;    // pixels from the start of the line, less whole dashes and gaps
uniform vec4 center;
uniform float scale; // pixels of one point
uniform vec4 grid; // from Mercator units to pixels: scale times cosine and sine; half the canvas
flat out vec2 a;
flat out vec2 b;
flat out vec2 joinA; // direction across the halving line; 0 at an end of the line
flat out vec2 joinB;
flat out vec4 colorA;
flat out vec4 colorB;
flat out vec3 stroke;
flat out float way;

vec2 project(vec4 place) {
  vec2 offset = (place.xy - center.xy) + (place.zw - center.zw);
  return vec2(dot(offset, grid.xy), dot(offset, vec2(-grid.y, grid.x))) + grid.zw;
}

void main() {
  a = project(place1);
  b = project(place2);
  vec2 along = normalize(b - a);
  joinA = last0 > 0.0 ? vec2(0) : along + normalize(a - project(place0));
  joinB = last2 > 0.0 ? vec2(0) : along + normalize(project(place3) - b);
  colorA = color1;
  colorB = color2;
  stroke = vec3(max(0.5, stroke1.x * scale), stroke1.yz * scale);
  way = way1;

  // The part of the piece that can be seen bounds the area to paint.
  float reach = stroke.x + 1.0;
  vec2 atStart = (-reach - a) / (b - a);
  vec2 atEnd = (grid.zw * 2.0 + reach - a) / (b - a);
  vec2 enter = min(atStart, atEnd);
  vec2 leave = max(atStart, atEnd);
  if (a.x == b.x) { enter.x = a.x < -reach || a.x > grid.z * 2.0 + reach ? 2.0 : 0.0; leave.x = 1.0; }
  if (a.y == b.y) { enter.y = a.y < -reach || a.y > grid.w * 2.0 + reach ? 2.0 : 0.0; leave.y = 1.0; }
  float from = max(0.0, max(enter.x, enter.y));
  float to = min(1.0, min(leave.x, leave.y));
  if (last1 > 0.0 || from > to) { gl_Position = vec4(0, 0, 0, 1); return; }

  float side = float(gl_VertexID & 1) * 2.0 - 1.0;
  vec2 end = gl_VertexID > 1 ? mix(a, b, to) + along * reach : mix(a, b, from) - along * reach;
  vec2 point = end + vec2(-along.y, along.x) * side * reach;
  gl_Position = vec4(point.x / grid.z - 1.0, 1.0 - point.y / grid.w, 0, 1);
}`

/**
 * Works out the cover of a pixel from its distance to the piece, which gives round ends and an
 * edge one pixel soft. `gl_FragCoord` counts from the bottom, `a` and `b` from the top, hence the
 * flip. A pixel exactly on a halving line goes to the later piece, so it is not painted twice. For
 * dashes, `middle` is the distance to the middle of the nearest dash: with a dash of 50 and a gap
 * of 30, 60 pixels along gives 35, beyond the half dash of 25, so nothing is painted.
 */
const fragment = `
flat in vec2 a;
flat in vec2 b;
flat in vec2 joinA;
flat in vec2 joinB;
flat in vec4 colorA;
flat in vec4 colorB;
flat in vec3 stroke;
flat in float way;
uniform vec4 grid;
out vec4 color;

void main() {
  vec2 point = vec2(gl_FragCoord.x, grid.w * 2.0 - gl_FragCoord.y);
  if (dot(point - a, joinA) < 0.0 || (joinB != vec2(0) && dot(point - b, joinB) >= 0.0)) discard;
  float size = distance(a, b);
  vec2 along = (b - a) / size;
  float at = dot(point - a, along);
  float off = distance(point, a + along * clamp(at, 0.0, size));
  float cover = clamp(stroke.x + 0.5 - off, 0.0, 1.0);
  if (stroke.y > 0.0) {
    float period = stroke.y + stroke.z;
    float middle = mod(way + at - stroke.y / 2.0 + period / 2.0, period) - period / 2.0;
    cover *= clamp(stroke.y / 2.0 - abs(middle) + 0.5, 0.0, 1.0);
  }
  vec4 paint = mix(colorA, colorB, clamp(at / size, 0.0, 1.0));
  color = vec4(paint.rgb, 1) * paint.a * cover;
}`

/** Paints all lines in one call for each copy of the world. */
export class LinePainter {
  private readonly records: WebGLBuffer
  private readonly ways: WebGLBuffer
  private readonly center: WebGLUniformLocation | null
  private readonly grid: WebGLUniformLocation | null
  private readonly scale: WebGLUniformLocation | null
  /**
   * Kept after packing, because `writeWays` needs the lengths again at another zoom.
   */
  private lines: BuiltLine[] = []
  private count = 0 // places of all lines
  private waysFor?: number // pixels of the world's width for which the ways were written

  constructor(private readonly gl: WebGL2RenderingContext) {
    const program = compileProgram(gl, vertex, fragment)
    this.center = gl.getUniformLocation(program, 'center')
    this.grid = gl.getUniformLocation(program, 'grid')
    this.scale = gl.getUniformLocation(program, 'scale')
    const { place, last, color, stroke, size } = LINE_RECORD
    this.records = gl.createBuffer()
    // An attribute remembers the buffer that is bound when it is described, so each buffer has to
    // be bound before its attributes.
    gl.bindBuffer(gl.ARRAY_BUFFER, this.records)
    // The same buffer is read at four offsets, one record apart, while the stride is one record.
    // Instance 0 sees records 0 to 3 and draws from 1 to 2, instance 1 sees records 1 to 4 and
    // draws from 2 to 3.
    instanceAttributes(gl, program, size, [
      ...[0, 1, 2, 3].map(i => ({ name: `place${i}`, at: i * size + place, length: 4 })),
      ...[0, 1, 2].map(i => ({ name: `last${i}`, at: i * size + last, length: 1 })),
      ...[1, 2].map(i => ({ name: `color${i}`, at: i * size + color, length: 4, bytes: true })),
      { name: 'stroke1', at: size + stroke, length: 3 },
    ])
    this.ways = gl.createBuffer()
    gl.bindBuffer(gl.ARRAY_BUFFER, this.ways)
    // Starts at 1 to keep step with `place1`, the start of the piece.
    instanceAttributes(gl, program, 1, [{ name: 'way1', at: 1, length: 1 }])
    gl.enable(gl.BLEND)
    // The shader has already multiplied the colour by its opacity, so it is added as it is.
    gl.blendFunc(gl.ONE, gl.ONE_MINUS_SRC_ALPHA)
  }

  setLines(lines: BuiltLine[]) {
    this.lines = lines
    this.waysFor = undefined
    // The first piece looks back at one place, the last ones look ahead at two.
    let at: number = LINE_RECORD.size
    const length = lines.reduce((sum, line) => sum + line.records.length, 0)
    const records = new Float32Array(length + 3 * LINE_RECORD.size)
    // The empty record in front counts as the end of a line, so that the first piece gets no join
    // at its start.
    records[LINE_RECORD.last] = 1
    for (const line of lines) {
      records.set(line.records, at)
      at += line.records.length
    }
    this.count = length / LINE_RECORD.size
    this.gl.bindBuffer(this.gl.ARRAY_BUFFER, this.records)
    this.gl.bufferData(this.gl.ARRAY_BUFFER, records, this.gl.DYNAMIC_DRAW)
  }

  // Worked out in doubles: deep in a long line, 32 bits would not tell a dash from a gap.
  private writeWays(world: number, scale: number) {
    // Has an entry for each record, also for lines without dashes: those stay 0, and the shader
    // ignores them. A buffer too short for the instances would make the draw call fail.
    const ways = new Float32Array(this.count + 3)
    let at = 1
    for (const { records, lengths, dashes } of this.lines) {
      const period = dashes ? (dashes.dash + dashes.gap) * scale : 1
      lengths.forEach((length, i) => {
        // With a period of 80 pixels, a place 2060 pixels along gets 60.
        ways[at + i] = (length * world) % period
      })
      at += records.length / LINE_RECORD.size
    }
    this.gl.bindBuffer(this.gl.ARRAY_BUFFER, this.ways)
    this.gl.bufferData(this.gl.ARRAY_BUFFER, ways, this.gl.DYNAMIC_DRAW)
    this.waysFor = world
  }

  /** `copies` are whole turns of the world to the east, `scale` the pixels of one point. */
  paint(view: View, copies: number[], scale: number) {
    const { gl } = this
    // A piece needs two places, and the count of instances below must not turn negative.
    if (this.count < 2) return
    const world = worldSize(view.zoom) * scale
    const dashed = this.lines.some(line => line.dashes)
    // New lines need ways of the right number even if none is dashed; after that, only dashes
    // depend on the zoom.
    if (this.waysFor === undefined || (dashed && this.waysFor !== world)) this.writeWays(world, scale)
    const angle = (view.heading * Math.PI) / 180
    const [middleX, middleY] = [gl.drawingBufferWidth / 2, gl.drawingBufferHeight / 2]
    gl.uniform1f(this.scale, scale)
    gl.uniform4f(this.grid, Math.cos(angle) * world, Math.sin(angle) * world, middleX, middleY)
    for (const copy of copies) {
      // Moving the middle west moves the lines east. With the view at 0.05, copy -1 gives 1.05, so
      // a place at 0.99 appears just to the left.
      const x = view.x - copy
      const [roundX, roundY] = [Math.fround(x), Math.fround(view.y)]
      gl.uniform4f(this.center, roundX, roundY, x - roundX, view.y - roundY)
      gl.drawArraysInstanced(gl.TRIANGLE_STRIP, 0, 4, this.count - 1)
    }
  }
}
