/*
 * Paints pictures from the layers of one texture as instanced boxes of four corners. `setLooks`
 * and `setPlaces` fill separate buffers, so places can change without the looks being written
 * again. Both have to describe the pictures in the same order, and both have to be filled before
 * `paint` draws them.
 */
import { compileProgram, instanceAttributes } from './glCanvas'

// A corner of the box, turned about the place that the marker stands for. Pictures that stand upright are
// moved onto whole pixels, where they are sharpest.
const vertex = `
in vec2 place;    // pixels from the middle of the map, as it was when the places were written
in vec4 box;      // left, top, width, height; pixels from the place
in vec2 turn;     // cosine and sine
in vec4 area;     // left, top, width, height on the sheet
in vec2 look;     // sheet, opacity
uniform vec2 middle;
uniform vec2 shift;
out vec3 texel;
out float opacity;

void main() {
  vec2 corner = vec2(gl_VertexID & 1, gl_VertexID >> 1);
  vec2 start = middle + place + shift;
  if (turn.y == 0.0 && turn.x == 1.0) start = floor(start + box.xy + 0.5) - box.xy;
  vec2 offset = box.xy + corner * box.zw;
  vec2 point = start + vec2(offset.x * turn.x - offset.y * turn.y, offset.x * turn.y + offset.y * turn.x);
  gl_Position = vec4(point.x / middle.x - 1.0, 1.0 - point.y / middle.y, 0, 1);
  texel = vec3(area.xy + corner * area.zw, look.x);
  opacity = look.y;
}`

/**
 * `sheets` is not set from outside, so it reads texture unit 0, where the array of sheets has to
 * be bound.
 */
const fragment = `
precision mediump sampler2DArray;
in vec3 texel;
in float opacity;
uniform sampler2DArray sheets;
out vec4 color;
void main() { color = texture(sheets, texel) * opacity; }`

/** Numbers that describe one picture: box, turn, area and look, as named in the shader. */
export const PICTURE_NUMBERS = 12

/** Paints any number of pictures in one call for each copy of the world. */
export class PicturePainter {
  private readonly looks: WebGLBuffer
  private readonly places: WebGLBuffer
  private readonly middle: WebGLUniformLocation | null
  private readonly shift: WebGLUniformLocation | null

  constructor(private readonly gl: WebGL2RenderingContext) {
    const program = compileProgram(gl, vertex, fragment)
    this.middle = gl.getUniformLocation(program, 'middle')
    this.shift = gl.getUniformLocation(program, 'shift')
    this.looks = gl.createBuffer()
    gl.bindBuffer(gl.ARRAY_BUFFER, this.looks)
    // Offsets and lengths have to add up to `PICTURE_NUMBERS`; `area` has the order in which
    // `PictureAtlas.writeArea` writes.
    instanceAttributes(gl, program, PICTURE_NUMBERS, [
      { name: 'box', at: 0, length: 4 },
      { name: 'turn', at: 4, length: 2 },
      { name: 'area', at: 6, length: 4 },
      { name: 'look', at: 10, length: 2 },
    ])
    this.places = gl.createBuffer()
    gl.bindBuffer(gl.ARRAY_BUFFER, this.places)
    instanceAttributes(gl, program, 2, [{ name: 'place', at: 0, length: 2 }])
    gl.enable(gl.BLEND)
    // Opacity scales all four channels in the shader, which suits colours already multiplied by
    // their alpha.
    gl.blendFunc(gl.ONE, gl.ONE_MINUS_SRC_ALPHA)
  }

  setLooks(looks: Float32Array) {
    // `bufferData` writes to whichever buffer is bound, and after the constructor that is
    // `places`.
    this.gl.bindBuffer(this.gl.ARRAY_BUFFER, this.looks)
    this.gl.bufferData(this.gl.ARRAY_BUFFER, looks, this.gl.DYNAMIC_DRAW)
  }

  setPlaces(places: Float32Array) {
    this.gl.bindBuffer(this.gl.ARRAY_BUFFER, this.places)
    this.gl.bufferData(this.gl.ARRAY_BUFFER, places, this.gl.STREAM_DRAW)
  }

  /**
   * Both buffers must hold at least `count` pictures; later ones cover earlier ones.
   */
  paint(count: number, shifts: { x: number; y: number }[]) {
    const { gl } = this
    gl.uniform2f(this.middle, gl.drawingBufferWidth / 2, gl.drawingBufferHeight / 2)
    for (const { x, y } of shifts) {
      // Pixels, added before the shader rounds, so upright pictures in each copy land on whole
      // pixels: a start of 100.3 with a box from -16.5 puts the left edge at 84.
      gl.uniform2f(this.shift, x, y)
      gl.drawArraysInstanced(gl.TRIANGLE_STRIP, 0, 4, count)
    }
  }
}
