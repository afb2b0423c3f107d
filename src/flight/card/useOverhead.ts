/*
 * Finds the user's position when a new flight record arrives, and combines it with that record to
 * tell whether the aircraft could be seen. The position is kept in state, so later records are
 * judged against the last one found.
 */
import { useEffect, useRef, useState } from 'react'
import type { FlightRecord } from '@/api/parsers/flightRecord'
import { hasLocationPermission } from '@/core/permissions'
import { setLocationAllowed } from '@/core/settingsSlice'
import { locateUser } from '@/core/userPosition'
import type { LatLng } from '@/platform/capabilities'
import { crashReporter } from '@/platform/crashReporter'
import { dispatch, getState } from '@/store/access'
import { useSelector } from '@/store/hooks'
import { isOverhead } from './overhead'

const PAUSE = 1000 // ms

/**
 * Failures are reported and end as undefined, so the caller can chain on it without a catch.
 */
async function findUser(): Promise<LatLng | undefined> {
  try {
    if (!(await hasLocationPermission())) {
      // Clearing the setting makes the effect below return early on later records.
      dispatch(setLocationAllowed(false))
      return undefined
    }
    return await locateUser()
  } catch (error) {
    crashReporter.setAttribute('flight-card-error-message', String((error as Error | undefined)?.message))
    crashReporter.log('flight-card-error-Geolocation-getCurrentPosition')
    return undefined
  }
}

/** Whether the user could see the aircraft. Only asks where the user is when the app may know. */
export function useOverhead(flight: FlightRecord | undefined) {
  const unit = useSelector(state => state.settings.units.altitude)
  const [user, setUser] = useState<LatLng>()
  const lastCall = useRef(0)

  useEffect(() => {
    if (!flight?.latitude || !flight.longitude || !getState().settings.locationAllowed) return
    const isBurst = Date.now() - lastCall.current < PAUSE
    // The time is renewed even within a burst, so records at 0, 900 and 1800 ms lead to a single
    // lookup.
    lastCall.current = Date.now()
    if (!isBurst) findUser().then(setUser)
  }, [flight])

  return !!flight && !!user && isOverhead(flight, user, unit)
}
