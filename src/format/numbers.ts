import { t } from '@/i18n/i18n'
import { numberText } from '@/i18n/numberText'
import { round } from './round'

/** "005°"; nothing for a heading of 0, which stands for a missing one. */
export const formatHeading = (degrees?: number) =>
  degrees ? `${Math.round(degrees)}°`.padStart(4, '0') : undefined

export const formatNumber = (value: number) =>
  value > 1000 ? `${numberText(round(value / 1000, 1))}k` : value

const HOUR = 60
const DAY = 24 * HOUR
const MONTH = 30 * DAY
const YEAR = 365 * DAY

/** A duration in its largest unit: "45s", "2m", "1h 5m", "3d", "1m" (a month), "2y". */
export function formatSeconds(seconds: number): string {
  if (seconds < 60) return seconds + t('secondShort')
  const minutes = Math.floor(seconds / 60)
  if (minutes < HOUR) return minutes + t('minuteShort')
  if (minutes < DAY)
    return `${Math.floor(minutes / HOUR)}${t('hourShort')} ${minutes % HOUR}${t('minuteShort')}`
  if (minutes < MONTH) return Math.floor(minutes / DAY) + t('dayShort')
  if (minutes < YEAR) return Math.floor(minutes / MONTH) + t('monthShort')
  return Math.floor(minutes / YEAR) + t('yearShort')
}
