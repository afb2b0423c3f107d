/*
 * Makes time-based ids, leaving the randomness to uuid itself.
 */
import { v1 } from 'uuid'
import type { Ids } from './capabilities'

export const ids: Ids = { timeBased: () => v1() }
