/*
 * Renders nothing and runs `skipFirstRun` after it is mounted.
 */
import { useEffect } from 'react'
import { skipFirstRun } from './skipFirstRun'

export function OnboardingPermissions() {
  useEffect(skipFirstRun, [])
  return null
}
