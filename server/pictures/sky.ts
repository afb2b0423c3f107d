/*
 * Paints the background of a picture pixel by pixel. Each pixel starts with the gradient of the
 * sky and the glow of the sun, then gets high clouds above the horizon, and then hills or a sea of
 * clouds. The helpers change one shared colour in place, so the order of the calls decides what
 * covers what. Clouds and ridges come from the same field of heights; place shifts the part of it
 * that is seen, so equal arguments give an equal picture.
 */
import { clamp } from '../world/clamp'
import { cloudHeight } from './clouds'

type Color = [red: number, green: number, blue: number]

export interface Mood {
  zenith: Color
  middle: Color
  horizon: Color
  sun: Color
  /** Place of the sun: shares of the width and of the height above the horizon. */
  sunAt: [across: number, up: number]
  lit: Color
  shade: Color
  /** Woods and fields. */
  ground: Color
  /** How it lights an aircraft, as shares of its colours. */
  light: Color
}

export const moods: Mood[] = [
  {
    zenith: [38, 98, 172],
    middle: [104, 162, 214],
    horizon: [214, 231, 241],
    sun: [255, 250, 235],
    sunAt: [0.2, 0.9],
    lit: [255, 255, 255],
    shade: [148, 172, 198],
    ground: [64, 96, 66],
    light: [1, 1, 1],
  },
  {
    zenith: [44, 52, 98],
    middle: [166, 106, 126],
    horizon: [252, 186, 124],
    sun: [255, 214, 150],
    sunAt: [0.78, 0.05],
    lit: [255, 196, 158],
    shade: [92, 76, 112],
    ground: [58, 44, 62],
    light: [0.98, 0.8, 0.74],
  },
  {
    zenith: [70, 112, 168],
    middle: [176, 178, 204],
    horizon: [255, 222, 196],
    sun: [255, 236, 205],
    sunAt: [0.14, 0.12],
    lit: [255, 236, 222],
    shade: [140, 142, 176],
    ground: [86, 96, 98],
    light: [1, 0.94, 0.92],
  },
]

/**
 * Share of the height from the top edge: with 270 rows the horizon lies at 178.2.
 */
const horizonAt = 0.66

/** A sea of clouds, or hills for those who fly low, as RGBA pixels. */
export function drawSky(width: number, height: number, mood: Mood, place: number, isLow = false) {
  const pixels = new Uint8Array(width * height * 4)
  const horizon = height * horizonAt
  const sunX = mood.sunAt[0] * width
  const sunY = horizon * (1 - mood.sunAt[1])
  const color: Color = [0, 0, 0]
  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; x++) {
      const up = (horizon - y) / height
      // 1 at the sun, about 0.37 at 16% of the width beside it. The factor 1.6 makes it fade
      // faster upwards and downwards.
      const glow = Math.exp(-Math.hypot(x - sunX, (y - sunY) * 1.6) / (width * 0.16))
      skyColor(color, mood, Math.max(up, 0) / horizonAt, glow)
      // Brings x to the unit of up, the picture's height, for a picture of 16 to 9.
      const across = (x / width - 0.5) * 1.78
      if (up > 0) addHighClouds(color, mood, across, up, place)
      // Hills are tried on every pixel because the far ridges can rise above the horizon; the sea
      // of clouds lies only below it.
      if (isLow) addHills(color, mood, across, up, place)
      else if (up <= 0) addCloudSea(color, mood, across, -up, place, glow)
      const at = (y * width + x) * 4
      pixels[at] = color[0]
      pixels[at + 1] = color[1]
      pixels[at + 2] = color[2]
      pixels[at + 3] = 255
    }
  }
  return pixels
}

function skyColor(out: Color, { horizon, middle, zenith, sun }: Mood, up: number, glow: number) {
  const low = up < 0.4
  // Both halves meet in the middle colour at 0.4. An up of 0.7 lies halfway between middle and
  // zenith.
  const t = low ? up / 0.4 : (up - 0.4) / 0.6
  const from = low ? horizon : middle
  const to = low ? middle : zenith
  for (let i = 0; i < 3; i++) {
    const base = from[i]! + (to[i]! - from[i]!) * t
    out[i] = base + (sun[i]! - base) * Math.min(1, glow * 0.95)
  }
}

function mix(out: Color, to: Color, share: number) {
  for (let i = 0; i < 3; i++) out[i] = out[i]! + (to[i]! - out[i]!) * share
}

function addHighClouds(color: Color, mood: Mood, across: number, up: number, place: number) {
  // The layer is flat, so it gets farther towards the horizon; 0.06 keeps the distance finite
  // there.
  const distance = 1 / (up + 0.06)
  const cover = cloudHeight(across * distance * 9 + place, distance * 26 + place * 0.7)
  // Only heights above 0.52 become clouds; they thin out towards the horizon and cover at most
  // 60%.
  const share = clamp((cover - 0.52) * 3.2) * clamp(up * 6) * 0.6
  mix(color, mood.lit, share)
}

/** Follows the ray until it meets the top of the clouds, so that near ones hide those behind them. */
function addCloudSea(color: Color, mood: Mood, across: number, down: number, place: number, glow: number) {
  // The eye is 1 above the floor of the clouds, and the ray sinks by slope for each unit of
  // distance. The 0.012 prevents a division by zero at the horizon. The search starts where the
  // ray has sunk to 0.65, above the highest tops: (0.85 - 0.3) * 1.1 = 0.605.
  const slope = down + 0.012
  let distance = 0.35 / slope
  const end = 1 / slope
  const step = (end - distance) / 28
  let x = 0
  let z = 0
  let top = 0
  for (let i = 0; i < 28; i++) {
    distance += step
    x = across * distance * 14 + place
    z = distance * 14 + place * 0.7
    top = cloudHeight(x, z)
    // Without a hit the values of the last step stay, so the ray ends on the floor, at height 0.
    if (1 - distance * slope < (top - 0.3) * 1.1) break
  }
  const light = clamp(
    0.55 + (top - cloudHeight(x + (mood.sunAt[0] < 0.5 ? -3 : 3), z + 3)) * 5 + (top - 0.5) * 1.6,
  )
  const haze = clamp(1 - down * 5.5) ** 2
  // Copied before the loop overwrites the colour: far clouds fade into the sky colour that was
  // there.
  const hazeColor: Color = [...color]
  for (let i = 0; i < 3; i++) {
    const lit = mood.lit[i]! + (mood.sun[i]! - mood.lit[i]!) * glow
    color[i] = mood.shade[i]! + (lit - mood.shade[i]!) * light
  }
  mix(color, hazeColor, haze)
}

/** Ridges one behind the other, the farther the paler. */
function addHills(color: Color, mood: Mood, across: number, up: number, place: number) {
  // Ridges are painted from the farthest to the nearest, so that near ones cover those behind.
  // Their middle line sinks from 0.035 above the horizon to 0.235 below it, while their waves grow
  // higher.
  const haze: Color = [...mood.horizon]
  for (let ridge = 0; ridge < 5; ridge++) {
    const near = ridge / 4
    const wave = cloudHeight(across * (150 - near * 90) + place + ridge * 97, ridge * 53 + place)
    const top = 0.035 - near * 0.27 + (wave - 0.5) * (0.07 + near * 0.16)
    // The edge softens over 1/400 of the height, less than a pixel at 270 rows, which avoids hard
    // steps.
    const cover = clamp((top - up) * 400)
    if (cover === 0) continue
    const grain = cloudHeight(across * 700 + ridge * 31, up * 2600) - 0.5
    // Mist lies in the valley before each ridge.
    const clear = (0.25 + near * 0.6) * (1 - clamp((top - up) * 7) * (0.5 - near * 0.4))
    for (let i = 0; i < 3; i++) {
      // The grain is multiplied by near, so the farthest ridge stays smooth.
      const ground = mood.ground[i]! * (0.9 + grain * 0.7 * near)
      const shown = haze[i]! + (ground - haze[i]!) * clear
      color[i] = color[i]! + (shown - color[i]!) * cover
    }
  }
}
