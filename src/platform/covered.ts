/*
 * Turns the flag into the property that hides a covered view from screen readers.
 */
import type { Covered } from './capabilities'

export const covered: Covered = isCovered => ({ 'aria-hidden': isCovered })
