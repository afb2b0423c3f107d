/*
 * Writes entries, reads them back and removes them, checking that an empty string stays distinct
 * from a missing entry and that removing an absent key does not fail.
 */
import { storage } from './storage'

test('entries are kept until they are removed, and missing ones are null', async () => {
  await storage.multiSet([
    ['root', '{"a":1}'],
    ['empty', ''],
  ])
  expect(await storage.multiGet(['root', 'missing', 'empty'])).toEqual([
    ['root', '{"a":1}'],
    ['missing', null],
    ['empty', ''],
  ])

  await storage.multiRemove(['root', 'missing'])
  expect(await storage.getItem('root')).toBeNull()
})
