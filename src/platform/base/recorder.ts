import type { PlatformRecord, RecordKind } from '@/platform/capabilities'

const KEPT = 1000
const entries: PlatformRecord[] = []

/** What the app asked of the system and of outside services, the latest calls only. */
export function record(kind: RecordKind, name: string, data?: unknown) {
  const entry: PlatformRecord = { at: Date.now(), kind, name: withoutTokens(name) }
  if (data !== undefined) entry.data = plain(data)
  entries.push(entry)
  if (entries.length > KEPT) entries.shift()
}

export const records = (kind?: RecordKind) => entries.filter(entry => !kind || entry.kind === kind)

export function clearRecords() {
  entries.length = 0
}

/** Sign-in tokens travel in addresses; they stay out of every record and report. */
export const withoutTokens = (text: string) => text.replace(/([?&](?:qz_)?token=)[^&#\s"]*/gi, '$1')

function plain(value: unknown, depth = 0): unknown {
  if (typeof value === 'string') return withoutTokens(value)
  if (typeof value === 'function' || depth > 8) return undefined
  if (value === null || typeof value !== 'object') return value
  if (value instanceof Error) return { name: value.name, message: withoutTokens(value.message) }
  if (Array.isArray(value)) return value.map(item => plain(item, depth + 1))
  return Object.fromEntries(Object.entries(value).map(([key, item]) => [key, plain(item, depth + 1)]))
}
