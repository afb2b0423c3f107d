/*
 * Adds to the shared theme functions an override of the phone's own colour scheme; without a
 * scheme, the system decides again.
 */
import { Appearance } from 'react-native'
import { themes } from './base/themes'
import type { AppearanceControl } from './capabilities'

export const appearance: AppearanceControl = {
  ...themes,
  setOverride: scheme => Appearance.setColorScheme(scheme ?? 'unspecified'),
}
