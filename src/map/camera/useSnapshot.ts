import { type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react'
import type { View } from 'react-native'
import { dynamicShare, type ShareOption } from '@/core/sharing'
import { useCopiedNotice } from '@/core/useCopiedNotice'
import type { MapHandle } from '@/platform/map/types'
import { isIOS } from '@/ui/screen'

const DRAWING = 50 // ms, until a phone shows what has changed

/**
 * Shares a picture of the map with its cards. Outside iOS a map cannot be captured with the rest of the screen, so
 * its own picture lies over it meanwhile.
 */
export function useSnapshot(map: RefObject<MapHandle | null>, screen: RefObject<View | null>) {
  const overlay = useRef<View>(null)
  const option = useRef<ShareOption>(undefined)
  const [step, setStep] = useState<'loading' | 'sharing'>()
  const [picture, setPicture] = useState<string | false>(false)
  const tellCopied = useCopiedNotice()

  function finish() {
    setPicture(false)
    setStep(undefined)
  }

  async function take(shared: ShareOption) {
    if (!map.current) return
    option.current = shared
    if (isIOS) return setStep('sharing')
    setStep('loading')
    try {
      setPicture(await map.current.takeSnapshot())
    } catch {
      finish()
    }
  }

  const share = useEffectEvent(async () => {
    if (option.current) await tellCopied(dynamicShare(isIOS ? screen : overlay, option.current))
    finish()
  })
  // The buttons and the spinner have to be gone from the picture: only what follows their last drawing knows it.
  useEffect(() => {
    if (step !== 'sharing') return
    const timer = setTimeout(share, DRAWING)
    return () => clearTimeout(timer)
  }, [step])

  return {
    take,
    isTaking: !!step,
    isLoading: step === 'loading',
    picture,
    overlay,
    onPictureLoad: () => setStep('sharing'),
    onPictureError: finish,
  }
}

export type Snapshot = ReturnType<typeof useSnapshot>
