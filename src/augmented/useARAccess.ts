/*
 * Walks through the camera and location prompts and reports one state for both. The effect runs
 * whenever that state is 'asking', so `ask` restarts the walk simply by setting it again.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { logClick } from '@/core/analytics/logClick'
import { hasLocationPermission } from '@/core/permissions'
import { setLocationAllowed } from '@/core/settingsSlice'
import { permissions } from '@/platform/permissions'
import { dispatch } from '@/store/access'
import { usePopup } from '@/ui/popups/usePopup'

/** Asks for the camera, then for the position. `ask` starts over after a refusal. */
export function useARAccess() {
  const [access, setAccess] = useState<'asking' | 'granted' | 'denied'>('asking')
  const { openPermissionDeniedAlert } = usePopup()

  // 'answer' stands for a prompt left without a reply: access is denied, but no alert about a
  // refusal opens.
  const finish = useEffectEvent((missing: 'camera' | 'location' | 'answer' | null) => {
    if (missing && missing !== 'answer') openPermissionDeniedAlert(missing)
    setAccess(missing ? 'denied' : 'granted')
  })

  useEffect(() => {
    if (access !== 'asking') return
    let isLeft = false
    async function findMissing() {
      const camera = await permissions.requestCamera()
      logClick(camera === 'granted' ? 'allow_camera_clicked' : 'disallow_camera_clicked')
      if (camera === 'unanswered') return 'answer'
      // Once the view is left, this return only prevents the location prompt; its value is dropped
      // below, where `isLeft` is tested again.
      if (camera !== 'granted' || isLeft) return 'camera'
      const location = await hasLocationPermission(true)
      dispatch(setLocationAllowed(!!location))
      if (location === undefined) return 'answer'
      return location ? null : 'location'
    }
    findMissing().then(missing => isLeft || finish(missing))
    return () => {
      isLeft = true
    }
  }, [access])

  return { access, ask: () => setAccess('asking') }
}
