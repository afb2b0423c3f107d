import type { Size } from '@/platform/capabilities'

/**
 * A transparent WebGL canvas that takes no touches. Its context is opened for the first drawing, or before that by
 * `prepare`. `build` runs then, and whenever the browser gives a lost context back: everything made in the old one
 * is gone.
 */
export class GlCanvas {
  readonly element = document.createElement('canvas')
  private gl?: WebGL2RenderingContext | null

  constructor(private readonly build: (gl: WebGL2RenderingContext) => void) {
    this.element.style.cssText = 'position:absolute;left:0;top:0;pointer-events:none'
    this.element.addEventListener('webglcontextlost', event => event.preventDefault())
    this.element.addEventListener('webglcontextrestored', () => this.gl && this.build(this.gl))
  }

  /** Without a graphics processor this takes several frames. */
  prepare() {
    if (this.gl !== undefined) return
    this.gl = this.element.getContext('webgl2', { antialias: false, depth: false, stencil: false })
    if (this.gl) this.build(this.gl)
  }

  resize({ width, height }: Size, scale: number) {
    this.element.width = Math.round(width * scale)
    this.element.height = Math.round(height * scale)
    this.element.style.width = `${width}px`
    this.element.style.height = `${height}px`
  }

  /** Clears the canvas and hands its context over, unless that is lost. */
  start() {
    this.prepare()
    const { gl, element } = this
    if (!gl || gl.isContextLost()) return
    gl.viewport(0, 0, element.width, element.height)
    gl.clear(gl.COLOR_BUFFER_BIT)
    return gl
  }

  // Browsers keep only a few contexts alive: waiting for the garbage collector would cost another map its own.
  remove() {
    this.gl?.getExtension('WEBGL_lose_context')?.loseContext()
    this.element.remove()
  }
}

/** Each canvas has one program, which stays in use. */
export function compileProgram(gl: WebGL2RenderingContext, vertex: string, fragment: string) {
  const program = gl.createProgram()
  for (const [type, source] of [
    [gl.VERTEX_SHADER, vertex],
    [gl.FRAGMENT_SHADER, fragment],
  ] as const) {
    const shader = gl.createShader(type)!
    gl.shaderSource(shader, `#version 300 es\nprecision highp float;\n${source}`)
    gl.compileShader(shader)
    gl.attachShader(program, shader)
  }
  gl.linkProgram(program)
  if (!gl.getProgramParameter(program, gl.LINK_STATUS) && !gl.isContextLost()) {
    const logs = gl.getAttachedShaders(program)!.map(shader => gl.getShaderInfoLog(shader))
    throw new Error(`The map's shader is faulty: ${[gl.getProgramInfoLog(program), ...logs].join(' ')}`)
  }
  // biome-ignore lint/correctness/useHookAtTopLevel: a call of WebGL, not a hook
  gl.useProgram(program)
  return program
}

/** Names the parts of a record that lies in a buffer once for each instance; lengths count 32-bit numbers. */
export function instanceAttributes(
  gl: WebGL2RenderingContext,
  program: WebGLProgram,
  stride: number,
  parts: { name: string; at: number; length: number; bytes?: boolean }[],
) {
  for (const { name, at, length, bytes } of parts) {
    const location = gl.getAttribLocation(program, name)
    gl.enableVertexAttribArray(location)
    gl.vertexAttribPointer(location, length, bytes ? gl.UNSIGNED_BYTE : gl.FLOAT, !!bytes, stride * 4, at * 4)
    gl.vertexAttribDivisor(location, 1)
  }
}
