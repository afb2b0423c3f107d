/*
 * Makes a JPEG of an aircraft, balloon or vehicle before a painted sky. The subject is drawn as
 * SVG, rendered to pixels on transparent ground, and laid over a sky of half the size.
 * Registration and number feed each choice of light, side, climb and place. draw picks the shapes
 * and tells how many metres they need, frame turns that into scale and position, and merge joins
 * both layers.
 */
import { encode } from 'jpeg-js'
import { hash, pick, share } from '../world/hash'
import { airframeOf } from './aircraft/airframes'
import { drawAirplane } from './aircraft/airplane'
import { drawBalloon } from './aircraft/balloon'
import type { Paint } from './aircraft/livery'
import { drawHelicopter } from './aircraft/rotorcraft'
import { drawVehicle } from './aircraft/vehicle'
import { brandOf } from './brand'
import { drawSky, type Mood, moods } from './sky'
import { renderSvg } from './svg'

/**
 * The kind decides what is drawn, flies whether hills or a sea of clouds lie below. Without an
 * operator the colours come from the registration.
 */
export interface Subject {
  registration: string
  /** "A320" */
  type: string
  kind: 'airliner' | 'cargo' | 'military' | 'helicopter' | 'balloon' | 'vehicle'
  flies: 'high' | 'low'
  operator?: { icao: string; name: string }
}

const photoWidth = 960
const photoHeight = 540

/** One of several pictures of an aircraft, each in another light and another part of the sky, as JPEG. */
export async function aircraftPhoto(subject: Subject, number: number): Promise<Uint8Array> {
  // The word keeps the choices for one picture apart from each other.
  const chance = (what: string) => share(subject.registration, number, what)
  const mood = pick(moods, subject.registration, number, 'mood')
  const mirrored = chance('side') < 0.5
  // A vehicle stays level, with its ground line at 82% of the height. Others tilt: a chance of
  // 0.85 gives (0.85 - 0.35) * 7 = 3.5 degrees nose up.
  const svg =
    subject.kind === 'vehicle'
      ? frame(subject, mirrored, 0, 0.82)
      : frame(subject, mirrored, (chance('climb') - 0.35) * 7, 0.4 + chance('height') * 0.08)
  const { pixels } = await renderSvg(svg)
  // The ground of the picture is out of focus: half the size is enough.
  const place = hash(subject.registration, number) % 400
  const sky = drawSky(photoWidth / 2, photoHeight / 2, mood, place, subject.flies === 'low')
  return encode({ width: photoWidth, height: photoHeight, data: merge(sky, pixels, mood) }, 86).data
}

function frame(subject: Subject, mirrored: boolean, angle: number, height: number) {
  const { body, length, middle } = draw(subject, mirrored)
  // The given length fills 80% of the width: 15 metres make 768 / 15 = 51.2 pixels a metre.
  const scale = (photoWidth * 0.8) / length
  // Transforms work from right to left: the middle moves to 0, then comes the scale, the turn and
  // the place in the picture. A negative scale flips the nose to the right, and the angle changes
  // its sign so that a climb stays a climb.
  const place = `translate(${photoWidth / 2} ${photoHeight * height}) rotate(${mirrored ? -angle : angle}) scale(${mirrored ? -scale : scale} ${scale})`
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${photoWidth}" height="${photoHeight}">
    <g transform="${place} translate(${-middle} 0)">${body}</g></svg>`
}

function draw({ kind, operator, registration, type }: Subject, mirrored: boolean) {
  const brand = brandOf(operator?.icao ?? registration, operator?.name)
  // The grey tones have to follow the spread, or the brand's own colours would win.
  const paint: Paint = {
    brand: kind === 'military' ? { ...brand, main: '#59636b', accent: '#39424a' } : brand,
    title: operator?.name,
    registration,
    hasWindows: kind === 'airliner',
    mirrored,
  }
  if (kind === 'helicopter') return { body: drawHelicopter(paint), length: 15, middle: 5 }
  if (kind === 'balloon') return { body: drawBalloon(paint), length: 52, middle: 0 }
  if (kind === 'vehicle') return { body: drawVehicle(paint), length: 11, middle: 3.2 }
  // Airliners, cargo and military aircraft all end here, told apart by their type.
  const airframe = airframeOf(type)
  return { body: drawAirplane(airframe, paint), length: airframe.length, middle: airframe.length / 2 }
}

/** Lays the aircraft over the sky, enlarged to twice its size, in the light of its hour. */
function merge(sky: Uint8Array, aircraft: Buffer, { light }: Mood) {
  const width = photoWidth / 2
  const height = photoHeight / 2
  const merged = Buffer.alloc(aircraft.length)
  for (let y = 0; y < photoHeight; y++) {
    const row = (y >> 1) * width
    // Even rows meet the same sky row twice, odd ones the average of two: row 5 mixes 2 and 3. The
    // limit keeps the last row, 539, from reading row 270, which doesn't exist.
    const nextRow = Math.min(height - 1, (y + 1) >> 1) * width
    for (let x = 0; x < photoWidth; x++) {
      const at = (y * photoWidth + x) * 4
      // How much sky shows through, divided by 4 because four sky pixels are summed below. An
      // alpha of 51 gives 0.8 / 4 = 0.2.
      const clear = (1 - aircraft[at + 3]! / 255) / 4
      const column = x >> 1
      const nextColumn = Math.min(width - 1, (x + 1) >> 1)
      for (let i = 0; i < 3; i++) {
        const left = sky[(row + column) * 4 + i]! + sky[(nextRow + column) * 4 + i]!
        const right = sky[(row + nextColumn) * 4 + i]! + sky[(nextRow + nextColumn) * 4 + i]!
        // The aircraft's colour isn't multiplied by its alpha here, so it has to contain it
        // already. A Buffer wraps beyond 255 instead of stopping there, so the shares of light
        // must not exceed 1.
        merged[at + i] = aircraft[at + i]! * light[i]! + (left + right) * clear
      }
      merged[at + 3] = 255
    }
  }
  return merged
}
