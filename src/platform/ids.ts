import { getRandomBytes } from 'expo-crypto'
import { v1 } from 'uuid'
import type { Ids } from './capabilities'

/** Phone engines have no random source of their own. */
export const ids: Ids = { timeBased: () => v1({ random: getRandomBytes(16) }) }
