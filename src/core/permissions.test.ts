/*
 * Checks the two permission questions against mocked platform modules, one table row per
 * combination of system and answer. Each row fills in the shared `device` object, sets what the
 * mocks answer and compares the result.
 */
import { device } from '@/platform/device'
import { permissions } from '@/platform/permissions'
import { hasLocationPermission, hasNotificationPermission } from './permissions'

jest.mock('@/platform/device', () => ({ device: {} }))
jest.mock('@/platform/permissions')
jest.mock('@/platform/dialogs')
const asked = jest.mocked(permissions)

// Whether it was granted before, and what the user answers when asked.
test.each([
  [{ os: 'android', apiLevel: 34 }, true, undefined, true],
  [{ os: 'android', apiLevel: 34 }, false, 'granted', true],
  [{ os: 'android', apiLevel: 34 }, false, 'denied', false],
  [{ os: 'android', apiLevel: 34 }, false, 'never_ask_again', false],
  [{ os: 'android', apiLevel: 22 }, false, 'denied', true], // granted with the installation
  [{ os: 'ios' }, false, 'granted', true],
  [{ os: 'ios' }, false, 'denied', false],
  [{ os: 'ios' }, false, 'disabled', false],
])('%j, position granted before: %s, answer %s: %s', async (system, before, answer, expected) => {
  // Assigning merges, so an iOS row keeps the `apiLevel` of the row before; the code under test
  // decides on `os` first.
  Object.assign(device, system)
  asked.hasPosition.mockResolvedValue(before)
  // Android asks through requestPosition and iOS through requestLocation, so both get the answer.
  asked.requestPosition.mockResolvedValue(answer as never)
  asked.requestLocation.mockResolvedValue(answer as never)
  expect(await hasLocationPermission()).toBe(expected)
})

test.each([
  [{ os: 'android', apiLevel: 34 }, 'granted', true],
  [{ os: 'android', apiLevel: 34 }, 'denied', false],
  [{ os: 'android', apiLevel: 32 }, 'denied', true],
  [{ os: 'ios' }, 'granted', false],
])('%j, notices answered %s: %s', async (system, answer, expected) => {
  Object.assign(device, system)
  // Not granted before, so at level 34 the answer decides; level 32 passes without asking.
  asked.hasPostNotifications.mockResolvedValue(false)
  asked.requestPostNotifications.mockResolvedValue(answer as never)
  expect(await hasNotificationPermission()).toBe(expected)
})
