import type { FlightRecord } from '@/api/parsers/flightRecord'

/** Sets or removes a one-time alert for the landing of a flight. It cannot be set yet. */
export const useLandingAlert = (_flight: FlightRecord | undefined) => ({ toggle() {} })
