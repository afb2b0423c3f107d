import type { FlightRow } from '@/flight/flightRow'

interface FollowedFlightControl {
  isBeingFollowed: boolean
  /** What the flight's row tells is kept with the followed flight. */
  follow(info: FlightRow): void
  unfollow(): void
  toggle(info: FlightRow): void
}

/** Follows one flight with an ongoing notification. Flights cannot be followed yet. */
export const useFollowFlight = (_fid: string, _flightNumber?: string): FollowedFlightControl => ({
  isBeingFollowed: false,
  follow() {},
  unfollow() {},
  toggle() {},
})
