/*
 * Tests the two pure decisions of the start: which page opens first and which figures a session
 * reports.
 */
import { initialSettings } from '@/core/settingsSlice'
import { chooseFirstPage } from './firstPage'
import { sessionFigures } from './session'

const hours = 3_600_000

// Flags are laid over the initial settings, so a row names only what differs. The empty row
// expects the welcome page, which relies on firstTimeOpen being true initially.
test.each([
  ['OnboardingWelcome', {}],
  ['OnboardingPermissions', { firstTimeOpen: false }],
  [
    'OnboardingPermissions',
    { firstTimeOpen: false, privacyPolicyFirstTimeOpen: false, initFlightFeed: true },
  ],
  ['FlightFeed', { ...seen(), initFlightFeed: true }],
  ['Empty', seen()],
])('the first page is %s with %j', (page, flags) => {
  expect(chooseFirstPage({ ...initialSettings, ...flags })).toBe(page)
})

/**
 * Must stay a function declaration: the table above calls it while the module loads, which works
 * through hoisting.
 */
function seen() {
  return { firstTimeOpen: false, privacyPolicyFirstTimeOpen: false, notificationsFirstTimeOpen: false }
}

test.each([
  ['first', { sessionIsFirst: true, sessionCounter: 1, sessionLastTs: null }, ['true', '1', '0']],
  ['later', { sessionIsFirst: false, sessionCounter: 7, sessionLastTs: 53 * hours }, ['false', '7', '1']],
])('the %s session reports its figures', (_, params, figures) => {
  // Now is hour 100 and the last session was at hour 53, so 47 hours make one day. Object.values
  // compares by position, so the figures must keep their order.
  const record = { sessionFirstTs: null, hadFirst: {} as never, ...params }
  expect(Object.values(sessionFigures(record, 100 * hours))).toEqual(figures)
})
