/*
 * Makes and recognises errors that carry a numeric position code; both rest on the same table of
 * messages.
 */
import type { PositionError, PositionErrorCode } from '@/platform/capabilities'

const messages: Record<PositionErrorCode, string> = {
  1: 'The position may not be read.',
  2: 'No position is available.',
  3: 'No position was found in time.',
  4: 'The device has no location service.',
  5: 'The settings of the device do not allow it.',
}

export const positionError = (code: PositionErrorCode): PositionError =>
  Object.assign(new Error(messages[code]), { code })

/**
 * Number turns a text code such as "ENOENT" into NaN, which is no key of the table, so such an
 * error does not pass.
 */
export const isPositionError = (error: unknown): error is PositionError =>
  error instanceof Error && 'code' in error && Number(error.code) in messages
