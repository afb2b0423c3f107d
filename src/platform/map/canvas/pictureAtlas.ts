import type { ImageSourcePropType } from 'react-native'
import type { Size } from '@/platform/capabilities'
import { isDrawing, joinDrawings } from './drawingSheet'
import { ShelfPacker, type Slot } from './shelfPacker'

const SIDE = 1024 // of a sheet, in pixels

/** The part of an image that a picture shows. */
interface Source extends Size {
  image: HTMLImageElement
  left: number
}

/** A picture on a sheet. Its size (points) counts from the moment it has loaded. */
export interface Sprite extends Size {
  uri: string
  loaded?: { source: Source; slot: Slot; pixels: Size; enlarge: number }
}

/**
 * Keeps every picture once, drawn at the screen's density. The sheets are the layers of one texture, so that
 * pictures of all sheets are painted in one call. Nothing is thrown away: the app has a limited set of pictures.
 */
export class PictureAtlas {
  private readonly sprites = new Map<string, Sprite>()
  private packer = new ShelfPacker(SIDE)
  private layers = 0
  private gl?: WebGL2RenderingContext
  private texture: WebGLTexture | null = null
  private readonly brush = document.createElement('canvas').getContext('2d', { willReadFrequently: true })

  private readonly newDrawings: Sprite[] = []
  private scale = 1 // pixels for one point

  constructor(private readonly onChange: () => void) {}

  sprite(source: ImageSourcePropType): Sprite | undefined {
    const {
      uri,
      width = 0,
      height = 0,
    } = (typeof source === 'string' ? { uri: source } : source) as Partial<Sprite>
    if (!uri) return
    let sprite = this.sprites.get(uri)
    if (!sprite) {
      sprite = { uri, width, height }
      this.sprites.set(uri, sprite)
      if (!isDrawing(sprite)) this.load(sprite)
      // A map shows many kinds of aircraft at once.
      else if (this.newDrawings.push(sprite) === 1) queueMicrotask(() => this.loadDrawings())
    }
    return sprite
  }

  /** The texture belongs to the context; a new one gets all pictures again. */
  build(gl: WebGL2RenderingContext) {
    this.gl = gl
    this.layers = 0
    this.texture = null
    for (const sprite of this.sprites.values()) this.upload(sprite)
  }

  setScale(scale: number) {
    if (scale === this.scale) return
    this.scale = scale
    this.packer = new ShelfPacker(SIDE)
    for (const sprite of this.sprites.values()) if (sprite.loaded) this.settle(sprite, sprite.loaded.source)
    if (this.gl) this.build(this.gl)
  }

  private async load(sprite: Sprite) {
    const image = await loadImage(sprite.uri)
    if (!image) return
    const { naturalWidth: width, naturalHeight: height } = image
    sprite.width ||= width
    sprite.height ||= height
    this.add(sprite, { image, left: 0, width, height })
    this.onChange()
  }

  private async loadDrawings() {
    const sprites = this.newDrawings.splice(0)
    const { uri, lefts } = joinDrawings(sprites)
    const image = await loadImage(uri)
    if (!image) {
      for (const sprite of sprites) this.load(sprite) // a faulty one takes no other with it
      return
    }
    for (const [index, sprite] of sprites.entries()) {
      const { width, height } = sprite
      this.add(sprite, { image, left: lefts[index]!, width, height })
    }
    this.onChange()
  }

  private add(sprite: Sprite, source: Source) {
    this.settle(sprite, source)
    this.upload(sprite)
  }

  // A free pixel all around keeps turned edges smooth and neighbours apart. Turned pictures blur on a coarse
  // screen unless they are kept finer than it.
  private settle(sprite: Sprite, source: Source) {
    const fit = Math.min(Math.max(this.scale, 2), (SIDE - 2) / Math.max(sprite.width, sprite.height))
    const pixels = { width: Math.ceil(sprite.width * fit) + 2, height: Math.ceil(sprite.height * fit) + 2 }
    const slot = this.packer.place(pixels.width, pixels.height)
    sprite.loaded = { source, slot, pixels, enlarge: this.scale / fit }
  }

  private upload({ loaded }: Sprite) {
    const { gl, brush } = this
    if (!gl || !brush || !loaded) return
    const { source, slot, pixels } = loaded
    if (slot.sheet >= this.layers) return this.grow(slot.sheet + 1)
    brush.canvas.width = pixels.width
    brush.canvas.height = pixels.height
    brush.imageSmoothingQuality = 'high'
    brush.drawImage(
      source.image, source.left, 0, source.width, source.height,
      1, 1, pixels.width - 2, pixels.height - 2,
    ) // biome-ignore format: from, to
    gl.pixelStorei(gl.UNPACK_PREMULTIPLY_ALPHA_WEBGL, true)
    gl.texSubImage3D(
      gl.TEXTURE_2D_ARRAY, 0, slot.x, slot.y, slot.sheet, pixels.width, pixels.height, 1,
      gl.RGBA, gl.UNSIGNED_BYTE, brush.canvas,
    ) // biome-ignore format: the place, the size and the kind of data
  }

  // A texture keeps its number of layers for life: a larger one takes over, and gets the pictures again.
  private grow(layers: number) {
    const gl = this.gl!
    this.layers = 2 ** Math.ceil(Math.log2(layers))
    gl.deleteTexture(this.texture)
    this.texture = gl.createTexture()
    gl.bindTexture(gl.TEXTURE_2D_ARRAY, this.texture)
    gl.texStorage3D(gl.TEXTURE_2D_ARRAY, 1, gl.RGBA8, SIDE, SIDE, this.layers)
    for (const side of [gl.TEXTURE_WRAP_S, gl.TEXTURE_WRAP_T])
      gl.texParameteri(gl.TEXTURE_2D_ARRAY, side, gl.CLAMP_TO_EDGE)
    gl.texParameteri(gl.TEXTURE_2D_ARRAY, gl.TEXTURE_MIN_FILTER, gl.LINEAR)
    gl.texParameteri(gl.TEXTURE_2D_ARRAY, gl.TEXTURE_MAG_FILTER, gl.LINEAR)
    for (const sprite of this.sprites.values()) this.upload(sprite)
  }

  /** Writes where the picture lies on its sheet, as shares of the side: left, top, width, height. */
  static writeArea({ slot, pixels }: NonNullable<Sprite['loaded']>, into: Float32Array, at: number) {
    into[at] = slot.x / SIDE
    into[at + 1] = slot.y / SIDE
    into[at + 2] = pixels.width / SIDE
    into[at + 3] = pixels.height / SIDE
  }
}

/** A missing picture draws nothing. */
async function loadImage(uri: string) {
  const image = new Image()
  image.crossOrigin = 'anonymous'
  image.src = uri
  try {
    await image.decode()
    return image
  } catch {}
}
