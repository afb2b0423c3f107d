import type { SecretStore } from './capabilities'
import { keepEntries, newEntries } from './web/setup'

let prepared = false

// Browsers keep no secrets for a page: every script on it can read these entries.
function entries() {
  if (!prepared) {
    prepared = true
    const laidDown = newEntries('secrets')
    for (const [key, value] of laidDown) localStorage.setItem(key, value)
    if (laidDown.length) keepEntries('secrets')
  }
  return localStorage
}

export const secretStore: SecretStore = {
  read: async key => entries().getItem(key),
  async write(key, value) {
    if (value) entries().setItem(key, value)
    else entries().removeItem(key)
  },
}
