import type { StatusLabel } from '@/contract/flightRow'
import { formatSeconds } from '@/format/numbers'
import { capitalize } from '@/i18n/capitalize'
import { type TextKey, t } from '@/i18n/i18n'
import type { StatusMeta } from './flightRecord'

export function parseStatus(label: StatusLabel | undefined): StatusMeta | undefined {
  if (!label) return undefined
  const translationKey = (label.trans ?? '').replace('common.', '')
  const time = Math.abs(Number(label.ts ?? 0))
  const text = translationKey
    ? t(translationKey as TextKey, { time: formatSeconds(time) })
    : (label.text ?? '')
  return { translationKey, time, text: capitalize(text) }
}
