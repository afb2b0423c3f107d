import { useSyncExternalStore } from 'react'
import { activeTexts } from './i18n'

/** Draws a component again when the texts have changed their language. Pages do so by themselves. */
export const useTexts = () => useSyncExternalStore(activeTexts.onChange, activeTexts.get)
