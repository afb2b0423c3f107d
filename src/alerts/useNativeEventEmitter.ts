import { useEffect, useRef } from 'react'
import type { FollowEventName } from '@/platform/capabilities'
import { followNotice } from '@/platform/followNotice'
import { isIOS } from '@/ui/screen'

type Handler = (payload: { uuid: string; info?: object }) => void

// Listens to the notices of followed flights while the component lives. Only Android has them.
export function useNativeEventEmitter(event: FollowEventName, handler: Handler) {
  const firstHandler = useRef(handler)
  useEffect(() => (isIOS ? undefined : followNotice.on(event, firstHandler.current)), [event])
}
