import { useCallback, useEffect, useState } from 'react'
import type { FleetAircraft } from '@/contract/fleet'
import { closePage } from '@/core/navigation'
import { saveUserFleet, selectUser } from '@/core/userSlice'
import { isFleetMode } from '@/map/mapMode'
import { dispatch, getState } from '@/store/access'
import { fleetText } from './fleet'
import { ajaxFleet, ajaxSaveFleet } from './fleetTrackerRequest'
import { showFleet } from './showFleet'

const user = () => selectUser(getState())
const isSame = (a: FleetAircraft[], b: FleetAircraft[]) => JSON.stringify(a) === JSON.stringify(b)

function takeOver(fleet: string) {
  if (isFleetMode()) showFleet(fleet)
  else dispatch(saveUserFleet(fleet))
}

/** The fleet while a page changes it. Until it has arrived there is nothing that could be saved over it. */
export function useFleetEditor(page: string) {
  const [saved, setSaved] = useState<FleetAircraft[]>()
  const [fleet, setFleet] = useState<FleetAircraft[]>([])
  const [request, setRequest] = useState<'loading' | 'saving' | 'failed' | null>('loading')

  const load = useCallback(async () => {
    setRequest('loading')
    try {
      const loaded = await ajaxFleet(user())
      setSaved(loaded)
      setFleet(loaded)
      setRequest(null)
    } catch {
      setRequest('failed')
    }
  }, [])

  useEffect(() => {
    load()
  }, [load])

  async function save() {
    setRequest('saving')
    try {
      await ajaxSaveFleet(fleet, user())
      takeOver(fleetText(fleet))
      closePage(page)
    } catch {
      setRequest('failed')
    }
  }

  const isCustom = fleet.some(({ custom }) => custom)
  return {
    fleet,
    isCustom,
    isLoaded: !!saved,
    request,
    canSave: !!saved && !isCustom && !isSame(fleet, saved),
    load,
    save,
    add(registration: string) {
      if (!fleet.some(aircraft => aircraft.registration === registration))
        setFleet([...fleet, { registration }])
    },
    remove: (registration: string) =>
      setFleet(fleet.filter(aircraft => aircraft.registration !== registration)),
    restore: (registration: string) =>
      setFleet(
        fleet.map(aircraft =>
          aircraft.registration === registration ? { ...aircraft, removed: false } : aircraft,
        ),
      ),
  }
}
