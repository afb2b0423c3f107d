import type { FleetRecord } from '@/contract/fleet'

const compare = (a: string, b: string) => (a < b ? -1 : Number(a > b))

/** Complete records come first, then those with a flight, then the others; each by registration. */
export const fleetOrder = (a: FleetRecord, b: FleetRecord) =>
  Number(!!a.loading) - Number(!!b.loading) ||
  Number(!!a.bl) - Number(!!b.bl) ||
  Number(!a.id) - Number(!b.id) ||
  compare(a.acr ?? '', b.acr ?? '')
