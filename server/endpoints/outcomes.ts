/*
 * Gives the fixed answer of success and builds the one of refusal around a message.
 */
import type { Done, Refused } from '@/contract/outcomes'

export const success: Done = { status: 'success' }
export const refused = (message: string): Refused => ({ status: 'error', message })
