import { type AudioMode, createAudioPlayer, setAudioModeAsync } from 'expo-audio'
import { useEffect, useEffectEvent } from 'react'
import type { AudioStreamProps } from './capabilities'

const mode: AudioMode = {
  playsInSilentMode: true,
  shouldPlayInBackground: true,
  interruptionMode: 'doNotMix',
  allowsRecording: false,
  shouldRouteThroughEarpiece: false,
}

export function AudioStream({ source: { uri }, paused, title, onError }: AudioStreamProps) {
  const fail = useEffectEvent(() => onError?.())
  useEffect(() => {
    if (paused) return
    const player = createAudioPlayer({ uri })
    const listener = player.addListener('playbackStatusUpdate', ({ error }) => error && fail())
    setAudioModeAsync(mode).catch(() => {})
    player.play()
    // Without a place on the lock screen Android ends background sound after three minutes.
    player.setActiveForLockScreen(true, { title })
    return () => {
      listener.remove()
      player.clearLockScreenControls()
      player.remove()
    }
  }, [uri, paused, title])

  return null
}
