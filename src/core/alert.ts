import type { ReactNode } from 'react'

/**
 * The app-wide alert dialog, for effects and others that have no component at hand: components ask and tell with
 * `usePopup`. One shows at a time; a new one replaces it.
 */
export interface AlertRecord {
  title?: string
  message?: ReactNode
  buttonText?: string
  cancelButtonText?: string // adds a second button
  primaryButtonOnPress?(): void
  cancelButtonOnPress?(): void
  primaryButtonType?: 'success' | 'danger'
  textAlign?: 'auto' | 'left' | 'right' | 'center' | 'justify'
}

export const showAlert = (alert: AlertRecord) => ({ type: 'MAPCARDS/SHOW_ALERT', alert }) as const
export const hideAlert = () => ({ type: 'MAPCARDS/HIDE_ALERT' }) as const
