import { type RefObject, useRef, useState } from 'react'
import type { View } from 'react-native'
import { dynamicShare, type ShareOption } from '@/core/sharing'
import type { MapHandle } from '@/platform/map/types'
import { isIOS } from '@/ui/screen'

/**
 * Shares a picture of the map with its cards. Outside iOS a map cannot be captured with the rest of the screen, so
 * its own picture lies over it meanwhile.
 */
export function useSnapshot(map: RefObject<MapHandle | null>, screen: RefObject<View | null>) {
  const overlay = useRef<View>(null)
  const option = useRef<ShareOption>(undefined)
  const [isTaking, setTaking] = useState(false)
  const [isLoading, setLoading] = useState(false)
  const [picture, setPicture] = useState<string | false>(false)

  function finish() {
    setLoading(false)
    setPicture(false)
    setTaking(false)
  }

  async function take(shared: ShareOption) {
    if (!map.current) return
    option.current = shared
    setTaking(true)
    if (isIOS) {
      setTimeout(async () => {
        await dynamicShare(screen, shared)
        setTaking(false)
      }, 50)
      return
    }
    setLoading(true)
    try {
      setPicture(await map.current.takeSnapshot())
    } catch {
      finish()
    }
  }

  async function share() {
    setLoading(false)
    // The spinner has to be gone from the picture.
    await new Promise(requestAnimationFrame)
    if (option.current) await dynamicShare(overlay, option.current)
    finish()
  }

  return { take, isTaking, isLoading, picture, overlay, onPictureLoad: share, onPictureError: finish }
}

export type Snapshot = ReturnType<typeof useSnapshot>
