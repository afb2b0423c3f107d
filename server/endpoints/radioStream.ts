import type { ServerResponse } from 'node:http'
import { hash } from '../world/hash'
import { chance } from '../world/noise'
import type { Ms } from '../world/types'

const rate = 8000
const seconds = 30
/** A browser starts to play after about this many bytes. */
const firstBytes = 262_144

/** First and second resonance of the mouth for some vowels, Hz. */
const vowels: [low: number, high: number][] = [
  [700, 1150],
  [320, 2300],
  [430, 1950],
  [520, 900],
  [330, 850],
  [600, 1700],
]

/** Lets through what lies around one frequency. */
function resonator() {
  let last = 0
  let before = 0
  return (input: number, frequency: number) => {
    const r = 0.97
    const output = input * 0.03 + 2 * r * Math.cos((2 * Math.PI * frequency) / rate) * last - r * r * before
    before = last
    last = output
    return output
  }
}

/**
 * Half a minute of air traffic radio without words: messages of up to 8 seconds in a voice of the receiver's own,
 * then 2 seconds of silence.
 */
function makeRadio(serial: string): Uint8Array {
  const samples = new Uint8Array(rate * seconds).fill(128)
  const voice = hash('voice', serial)
  const pitch = 95 + (voice % 70)
  const low = resonator()
  const high = resonator()
  let phase = 0
  let loudness = 0
  let syllable = makeSyllable(voice, 0)
  for (let i = 0; i < samples.length; i++) {
    const inMessage = i % (10 * rate)
    if (inMessage >= 8 * rate) continue
    if (i >= syllable.end) syllable = makeSyllable(voice, i)
    const isPause = syllable.isPause || inMessage > 7.6 * rate
    loudness += ((isPause ? 0 : syllable.stress) - loudness) * 0.004
    phase = (phase + (pitch * syllable.tone) / rate) % 1
    const noise = chance(voice, i) - 0.5
    const throat = (phase < 0.12 ? 1 : -0.13) + noise * 0.15
    const sound = (low(throat, syllable.vowel[0]) + high(throat, syllable.vowel[1]) * 0.7) * loudness
    samples[i] = Math.round(Math.min(255, Math.max(0, 128 + sound * 70 + noise * 7)))
  }
  return samples
}

function makeSyllable(voice: number, start: number) {
  const roll = (part: number) => chance(voice, start, part)
  return {
    end: start + rate * (0.11 + roll(1) * 0.14),
    isPause: roll(2) < 0.16,
    stress: 0.5 + roll(3) / 2,
    tone: 1.1 - roll(4) * 0.2,
    vowel: vowels[Math.floor(roll(5) * vowels.length)]!,
  }
}

const known = new Map<string, Uint8Array>()

/** Wave header with the greatest possible length, as the stream has no end. */
function header() {
  const bytes = Buffer.alloc(44)
  bytes.write('RIFF\xff\xff\xff\xffWAVEfmt ', 'latin1')
  bytes.writeUInt32LE(16, 16)
  bytes.writeUInt16LE(1, 20)
  bytes.writeUInt16LE(1, 22)
  bytes.writeUInt32LE(rate, 24)
  bytes.writeUInt32LE(rate, 28)
  bytes.writeUInt16LE(1, 32)
  bytes.writeUInt16LE(8, 34)
  bytes.write('data\xff\xff\xff\xff', 36, 'latin1')
  return bytes
}

/** Plays until the listener leaves; all listeners of a receiver hear the same at the same time. */
export function playRadio(response: ServerResponse, serial: string, now: Ms) {
  const sound = known.get(serial) ?? makeRadio(serial)
  known.set(serial, sound)
  let place = Math.floor((now / 1000) * rate) % sound.length
  const play = (count: number) => {
    for (let left = count; left > 0; ) {
      const part = sound.subarray(place, place + left)
      response.write(part)
      left -= part.length
      place = (place + part.length) % sound.length
    }
  }
  response.write(header())
  play(firstBytes)
  const timer = setInterval(() => {
    // A listener who does not keep up misses a second.
    if (response.writableLength < firstBytes) play(rate)
  }, 1000)
  response.on('close', () => clearInterval(timer))
}
