import type { WeatherCredentials } from '@/contract/weather'
import { hash } from '../world/hash'
import type { Ms } from '../world/types'

const change = 600_000
const valid = 3

const credentialsAt = (seed: number, turn: number): WeatherCredentials => ({
  key: `K${hash(seed, 'weather key', turn).toString(36)}`,
  ts: String((turn * change) / 1000),
  sig: hash(seed, 'weather signature', turn).toString(16).padStart(8, '0'),
})

/** They change every 10 minutes. */
export const weatherCredentials = (seed: number, now: Ms) => credentialsAt(seed, Math.floor(now / change))

/** Credentials stay valid for half an hour, so that maps need not ask before each tile. */
export function isValidAccess(seed: number, now: Ms, asked: { key: string; ts: string; sig: string }) {
  const turn = Number(asked.ts) / (change / 1000)
  const age = Math.floor(now / change) - turn
  if (!Number.isInteger(turn) || age < 0 || age >= valid) return false
  const { key, sig } = credentialsAt(seed, turn)
  return asked.key === key && asked.sig === sig
}
