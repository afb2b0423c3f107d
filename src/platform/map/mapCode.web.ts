import { askForFirstBytes } from './ground/firstBytes'
import { loadMapFonts } from './ground/fonts'

let code: Promise<typeof import('./webMap')> | undefined

/** The map with its library is a third of the app's code. It comes in a file of its own, asked for when it is wanted. */
export function loadMapCode() {
  code ??= import('./webMap').catch(error => {
    code = undefined
    throw error
  })
  return code
}

/** Sends for all that the first map needs, while the rest of the app starts. */
export function prepareMap() {
  loadMapCode().catch(() => {}) // the map asks again
  askForFirstBytes()
  loadMapFonts()
}
