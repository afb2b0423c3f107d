import type { SecretStore } from './capabilities'
import { newEntries } from './web/setup'

let prepared = false

// Browsers keep no secrets for a page: every script on it can read these entries.
function entries() {
  if (!prepared) {
    prepared = true
    for (const [key, value] of newEntries('secrets')) localStorage.setItem(key, value)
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
