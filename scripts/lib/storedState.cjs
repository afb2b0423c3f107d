// A later version of the app brings the record up to date by itself.
const _persist = { version: 36, rehydrated: true }

const firstRunDone = {
  firstTimeOpen: false,
  privacyPolicyFirstTimeOpen: false,
  notificationsFirstTimeOpen: false,
  checkedTips: { global: { exitFullscreen: true }, 'startup-map-tour': true },
}

/** What an earlier visit has left, as the app itself writes it: every part of the state is a text of its own. */
exports.storedState = ({ settings, ...parts } = {}) => {
  const state = { settings: { ...firstRunDone, ...settings }, ...parts, _persist }
  return JSON.stringify(state, (key, value) => (key ? JSON.stringify(value) : value))
}
