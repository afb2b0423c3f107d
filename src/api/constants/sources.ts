import type { PositionSource } from '@/contract/filterSets'

/** The position sources of the map filter, in the order in which the filter sheet shows them. */
export const SOURCE_FILTERS = {
  adsb: true,
  adsbsat: true,
  asdi: true,
  ocea: true,
  mlat: true,
  sate: true,
  uat: true,
  hfdl: true,
  esti: true,
  asdex: true,
  flarm: true,
  aust: true,
} as const satisfies Record<PositionSource, true>
export type SourceKey = keyof typeof SOURCE_FILTERS

const SOURCE_LABELS: Partial<Record<SourceKey, string>> = {
  adsb: 'ADS-B',
  asdex: 'ASDE-X',
  asdi: 'FAA SWIM',
  ocea: 'OCEA',
  esti: 'ESTIMATED',
  sate: 'ADS-C',
  adsbsat: 'SAT ADS-B',
  flarm: 'FLARM',
  aust: 'AUST',
}

export function getSourceLabel<T extends string | undefined>(code: T): T | string {
  const key = code?.toLowerCase() ?? ''
  return (Object.hasOwn(SOURCE_LABELS, key) && SOURCE_LABELS[key as SourceKey]) || code
}

/** Whether a position is worked out from the last reports instead of received. */
export const isEstimated = (source: string | undefined) => source === 'ESTI' || source === 'OCEA'
