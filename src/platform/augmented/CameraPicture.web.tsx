/*
 * Shows the browser's camera in a video element that fills its parent. Opening is asynchronous and
 * ends in a stream or in undefined, never in a rejection, so onReady is called in both cases
 * unless the component has gone.
 */
import { useEffect, useEffectEvent, useRef } from 'react'
import { permissionState } from '@/platform/web/permissionPrompts'

const style = { position: 'absolute', inset: 0, width: '100%', height: '100%', objectFit: 'cover' } as const

/** Without a camera the ground stays plain and dark. */
export function CameraPicture({ onReady }: { onReady?(): void }) {
  const video = useRef<HTMLVideoElement>(null)
  const ready = useEffectEvent(() => onReady?.())

  useEffect(() => {
    let stream: MediaStream | undefined
    let left = false
    openCamera().then(opened => {
      stream = opened
      // The cleanup has already run without a stream to close, so one that opens late is stopped
      // here; otherwise the camera would stay on.
      if (left) return closeCamera(stream)
      if (video.current && stream) video.current.srcObject = stream
      ready()
    })
    return () => {
      left = true
      closeCamera(stream)
    }
  }, [])

  return <video ref={video} style={{ ...style, background: '#101512' }} autoPlay muted playsInline />
}

async function openCamera() {
  try {
    const permission = await permissionState('camera')
    // With prompt, getUserMedia itself makes the browser ask the user.
    if (permission !== 'granted' && permission !== 'prompt') return undefined
    return await navigator.mediaDevices.getUserMedia({ video: { facingMode: 'environment' } })
  } catch {
    return undefined
  }
}

function closeCamera(stream?: MediaStream) {
  for (const track of stream?.getTracks() ?? []) track.stop()
}
