import {
  type AudioMode,
  type AudioPlayer,
  type AudioStatus,
  createAudioPlayer,
  setAudioModeAsync,
  setIsAudioActiveAsync,
} from 'expo-audio'
import { useEffect, useEffectEvent } from 'react'
import { quietly } from './base/quietly'
import type { AudioStreamProps } from './capabilities'

const mode: AudioMode = {
  playsInSilentMode: true,
  shouldPlayInBackground: true,
  interruptionMode: 'doNotMix',
  allowsRecording: false,
  shouldRouteThroughEarpiece: false,
}

// Other apps may sound again a moment after the stream: an iPhone refuses it at once, and another stream may follow.
const REST = 500
let rest: ReturnType<typeof setTimeout> | undefined

async function takeSound() {
  clearTimeout(rest)
  await setAudioModeAsync(mode)
  await setIsAudioActiveAsync(true)
}

function leaveSound() {
  clearTimeout(rest)
  rest = setTimeout(() => quietly(() => setIsAudioActiveAsync(false)), REST)
}

function end(player: AudioPlayer) {
  player.clearLockScreenControls()
  player.remove() // from the library's list alone
  player.release()
}

export function AudioStream({ source: { uri }, paused, title, onError, onHold }: AudioStreamProps) {
  const fail = useEffectEvent(() => onError?.())
  const hold = useEffectEvent((isHeld: boolean) => onHold?.(isHeld))

  useEffect(() => {
    if (paused) return
    let player: AudioPlayer | undefined
    let isOver = false
    let isHeld: boolean | undefined // unknown before the first sound, when Android calls the stream paused

    function hear({ error, didJustFinish, timeControlStatus }: AudioStatus) {
      if (isOver) return
      if (error || didJustFinish) return fail()
      const isSilent = timeControlStatus === 'paused'
      const isKnown = isHeld === undefined ? timeControlStatus === 'playing' : isSilent !== isHeld
      if (!isKnown) return
      isHeld = isSilent
      hold(isSilent)
    }
    async function start() {
      await takeSound()
      if (isOver) return
      player = createAudioPlayer({ uri })
      player.addListener('playbackStatusUpdate', hear)
      player.play()
      // Without a place on the lock screen Android ends background sound after three minutes.
      player.setActiveForLockScreen(true, { title }, { isLiveStream: true })
    }

    // During a call the system lets nobody else sound.
    start().catch(() => isOver || fail())
    return () => {
      isOver = true
      if (player) end(player)
      leaveSound()
    }
  }, [uri, paused, title])

  return null
}
