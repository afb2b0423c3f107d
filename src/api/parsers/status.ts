/*
 * Turns a server's status label into a readable status in the language active at the call.
 */
import type { StatusLabel } from '@/contract/flightRow'
import { formatSeconds } from '@/format/numbers'
import { asSentence } from '@/i18n/asSentence'
import { capitalize } from '@/i18n/capitalize'
import { fillIn } from '@/i18n/fillIn'
import i18n, { t } from '@/i18n/i18n'
import type { StatusMeta } from './flightRecord'

export function parseStatus(label: StatusLabel | undefined): StatusMeta | undefined {
  if (!label) return undefined
  const translationKey = (label.trans ?? '').replace('common.', '')
  const time = Math.abs(Number(label.ts ?? 0))
  // A key without a translation is itself shown, capitalized; the label's own text serves when the
  // key is empty.
  const text = i18n.exists(translationKey)
    ? fillIn(asSentence(t(translationKey), i18n.language), { time: formatSeconds(time) })
    : capitalize(translationKey || label.text || '')
  return { translationKey, time, text }
}
