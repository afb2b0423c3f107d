/*
 * Plays a live stream in the browser through an audio element and records what happens to it. An
 * effect starts the stream whenever it is not paused, and the function that play returns is that
 * effect's cleanup, so a pause or a new address tears the element down. If the browser refuses
 * sound, the stream waits for the first press and tries again.
 */
import { useEffect, useEffectEvent, useRef } from 'react'
import { record } from './base/recorder'
import type { AudioStreamProps } from './capabilities'

export function AudioStream({ source: { uri }, paused, title, onError }: AudioStreamProps) {
  const fail = useEffectEvent(() => {
    record('audio', 'error', uri)
    onError?.()
  })
  // Tells a real pause from a stream that was paused from the beginning, which records nothing.
  const playing = useRef(false)

  // The cleanup still holds the old address, so a change of stream records the end of the previous
  // one.
  useEffect(() => () => record('audio', 'stop', uri), [uri])

  useEffect(() => {
    if (paused) {
      if (playing.current) record('audio', 'pause', uri)
      playing.current = false
      return
    }
    playing.current = true
    record('audio', 'play', uri)
    return play(uri, () => fail())
  }, [uri, paused])

  useEffect(() => {
    if (navigator.mediaSession && title) navigator.mediaSession.metadata = new MediaMetadata({ title })
  }, [title])

  return null
}

const presses = ['pointerup', 'keydown'] as const

// Stopping drops a live stream, so that it never goes on with what was missed.
function play(uri: string, onError: () => void) {
  const audio = new Audio(uri)
  audio.onerror = onError
  audio.onended = onError

  // Also serves as the event listener, and only then gets a press. The effect has already recorded
  // the first attempt, so only a later start is recorded here.
  async function start(press?: Event) {
    // Both listeners go at once; otherwise a key press after a pointer press would start the
    // stream again.
    stopWaiting()
    try {
      await audio.play()
      if (press) record('audio', 'play', uri)
    } catch (error) {
      // Other rejections are passed over, such as the one play gives when a pause interrupts it.
      // Load errors come through onerror.
      if (!(error instanceof DOMException) || error.name !== 'NotAllowedError') return
      // No sound before the first press on the page.
      record('audio', 'blocked', uri)
      for (const name of presses) window.addEventListener(name, start)
    }
  }
  function stopWaiting() {
    for (const name of presses) window.removeEventListener(name, start)
  }

  start()
  return () => {
    stopWaiting()
    // The handlers go first, so that nothing the teardown sets off is reported as a failure.
    audio.onerror = null
    audio.onended = null
    audio.pause()
    audio.removeAttribute('src')
    // Loading without a source makes the browser let go of the connection, which a pause alone
    // would not.
    audio.load()
  }
}
