import type { BuildConfig } from './capabilities'

// The bundler fills in a value only where its full name stands.
const values = {
  DISABLE_CONSOLE_LOG: process.env.EXPO_PUBLIC_DISABLE_CONSOLE_LOG,
  DISABLE_CONSOLE_DEBUG: process.env.EXPO_PUBLIC_DISABLE_CONSOLE_DEBUG,
  DISABLE_I18N_DEBUG: process.env.EXPO_PUBLIC_DISABLE_I18N_DEBUG,
}

export const buildConfig: BuildConfig = { get: key => values[key] }
