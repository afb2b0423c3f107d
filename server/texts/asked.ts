import type { Ms, World } from '../world/types'
import type { Language } from './language'

/** What all that is told depends on: the world at a moment, and the language of whoever asks. */
export interface Asked {
  world: World
  now: Ms
  language: Language
}
