/*
 * Holds a page's unsaved changes to the fleet and sends them to the server. The loaded fleet stays
 * untouched: the first change makes a new list that takes its place. Only after a successful save
 * does the result go on to the account and, in fleet mode, to the map.
 */
import { useState } from 'react'
import type { FleetAircraft } from '@/contract/fleet'
import { closePage } from '@/core/navigation'
import { saveUserFleet, selectUser } from '@/core/userSlice'
import { useLoading } from '@/loading/useLoading'
import { isFleetMode } from '@/map/mapMode'
import { dispatch, getState } from '@/store/access'
import { fleetText } from './fleet'
import { ajaxFleet, ajaxSaveFleet } from './fleetTrackerRequest'
import { showFleet } from './showFleet'

const user = () => selectUser(getState())
const load = () => ajaxFleet(user())
/**
 * Order and fields both count; an aircraft that was added and removed again leaves no difference.
 */
const isSame = (a: FleetAircraft[], b: FleetAircraft[]) => JSON.stringify(a) === JSON.stringify(b)

function takeOver(fleet: string) {
  if (isFleetMode()) showFleet(fleet)
  else dispatch(saveUserFleet(fleet))
}

/** The fleet while a page changes it. Until it has arrived there is nothing that could be saved over it. */
export function useFleetEditor(page: string) {
  const { answer: saved, problem, retry } = useLoading(load)
  const [edited, setEdited] = useState<FleetAircraft[]>()
  const [saving, setSaving] = useState<'underway' | 'failed'>()
  const fleet = edited ?? saved ?? []

  async function save() {
    setSaving('underway')
    try {
      // The account can change while the request is under way; the saved fleet must not go to
      // another one.
      const owner = user()
      await ajaxSaveFleet(fleet, owner)
      if (user().email === owner.email) takeOver(fleetText(fleet))
      closePage(page)
    } catch {
      setSaving('failed')
    }
  }

  const isCustom = fleet.some(({ custom }) => custom)
  return {
    fleet,
    isCustom,
    isLoaded: !!saved,
    hasFailed: !!problem || saving === 'failed',
    isSaving: saving === 'underway',
    canSave: !!saved && !isCustom && !isSame(fleet, saved),
    retry,
    save,
    // A removed aircraft still counts as present: it comes back through restore, which keeps its
    // other fields.
    add(registration: string) {
      if (!fleet.some(aircraft => aircraft.registration === registration))
        setEdited([...fleet, { registration }])
    },
    remove: (registration: string) =>
      setEdited(fleet.filter(aircraft => aircraft.registration !== registration)),
    restore: (registration: string) =>
      setEdited(
        fleet.map(aircraft =>
          aircraft.registration === registration ? { ...aircraft, removed: false } : aircraft,
        ),
      ),
  }
}
