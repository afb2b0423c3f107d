/*
 * Runs `skipFirstRun` after mounting and renders nothing of its own.
 */
import { useEffect } from 'react'
import { skipFirstRun } from './skipFirstRun'

export function Welcome() {
  useEffect(skipFirstRun, [])
  return null
}
