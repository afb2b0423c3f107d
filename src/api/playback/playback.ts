/** The playback of past traffic on the map. The playback clock works out the map's time from it. */
export interface Playback {
  visible: boolean // the panel shows
  enabled: boolean // the map shows past traffic
  playing: boolean
  t: number | null // time on the map when `start` was taken
  rate: number // index into the playback rates
  start: number | null // time of the wall clock when `t` was taken
  dateStart: number | null
  dateEnd: number | null
  loop: boolean
  isEnlarged: boolean
  lastChanged: number
}

const minute = 60_000

export const makePlayback = (now: number): Playback => ({
  visible: false,
  enabled: false,
  playing: false,
  t: null,
  rate: 2,
  start: null,
  dateStart: null,
  dateEnd: null,
  loop: false,
  isEnlarged: false,
  lastChanged: now,
})

export function toggledPlayback(playback: Playback, now: number): Playback {
  const visible = !playback.visible
  const from = visible ? now - 70 * minute : null
  const to = visible ? now - 10 * minute : null
  return { ...playback, visible, t: from, dateStart: from, dateEnd: to, lastChanged: now }
}

/** `userTs` is the time on the map just before the change. */
export function changedPlayback(
  playback: Playback,
  update: Partial<Playback>,
  userTs: number | null,
  now: number,
): Playback {
  const next = { ...update }
  if (next.playing) next.enabled = true
  if (next.enabled === false) next.playing = false
  // Pausing stops the clock where it is; a new rate goes on from there.
  if (!next.t && (next.playing === false || next.rate !== undefined)) next.t = userTs
  if (next.playing || next.t) next.start = now

  const changes = Object.entries(next).filter(([key, value]) => playback[key as keyof Playback] !== value)
  const changed: Playback = { ...playback, ...Object.fromEntries(changes) }
  if (changes.some(([key]) => key === 't' || key === 'start')) changed.lastChanged = now
  return changed
}
