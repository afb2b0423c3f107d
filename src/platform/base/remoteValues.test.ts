/*
 * Takes one configuration through its life: defaults, a first fetch, a change announced by the
 * source, activation and a failed load. The source is a stub whose answer the test swaps between
 * steps.
 */
import { remoteValues } from './remoteValues'

test('defaults give way to fetched values, which count once they are activated', async () => {
  let answer: Record<string, string> | Error = { use_clarity: 'ON', pages: '3', text: 'a' }
  // Filled once onConfigUpdated subscribes to the source; calling it then plays a change on the
  // server.
  let check = () => {}
  const config = remoteValues({
    load: async () => {
      if (answer instanceof Error) throw answer
      return answer
    },
    onChange(listener) {
      check = listener
      return () => {}
    },
  })
  const updates: unknown[] = []
  config.onConfigUpdated((update, error) => updates.push(update ?? error?.message))
  await config.setDefaults({ use_clarity: 'false', social: 'x' })
  expect(config.getValue('use_clarity').asBoolean()).toBe(false)

  expect(await config.fetchAndActivate()).toBe(true)
  expect(config.getValue('use_clarity').asBoolean()).toBe(true)
  expect(config.getValue('pages').asNumber()).toBe(3)
  expect(Object.keys(config.getAll()).sort()).toEqual(['pages', 'social', 'text', 'use_clarity'])
  const unknown = config.getValue('unknown')
  // A key found neither in the active values nor in the defaults reads as empty text, which gives
  // 0 and false.
  expect([unknown.asString(), unknown.asNumber(), unknown.asBoolean()]).toEqual(['', 0, false])

  answer = { use_clarity: 'ON', pages: '4' }
  check()
  // The call above returns no promise here, so these turns let load settle and the update go out.
  await Promise.resolve()
  await Promise.resolve()
  // The second answer lacks text, and a key that disappears counts as updated; use_clarity is the
  // same in both and is not listed.
  expect(updates).toEqual([{ updatedKeys: ['pages', 'text'] }])
  expect(config.getValue('pages').asNumber()).toBe(3)
  // The second call finds the active values equal to the fetched ones and answers false.
  expect([await config.activate(), await config.activate()]).toEqual([true, false])
  expect(config.getValue('pages').asNumber()).toBe(4)

  answer = new Error('offline')
  await expect(config.fetchAndActivate()).rejects.toThrow('offline')
  expect(config.getValue('pages').asNumber()).toBe(4)
})
