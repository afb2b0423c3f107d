/*
 * Drives lazyCode through two failed tries and a good one, counting loads and crash reports
 * against five calls of fetch.
 */
import { crashReporter } from '@/platform/crashReporter'
import { lazyCode } from './lazyCode'

test('all who wait share one try, the next one asks anew, and a failure is reported once', async () => {
  const report = jest.spyOn(crashReporter, 'recordError')
  const fail = async () => {
    throw new Error('faulty')
  }
  const load = jest.fn().mockImplementationOnce(fail).mockImplementationOnce(fail).mockResolvedValue('code')
  const { fetch, get } = lazyCode(load)
  const answers = await Promise.allSettled([fetch(), fetch()])
  expect(answers.map(({ status }) => status)).toEqual(['rejected', 'rejected'])
  await expect(fetch()).rejects.toThrow('faulty')
  // Both failures read "Error: faulty", and reports are told apart by that string, so the second
  // adds none.
  expect([report.mock.calls.length, get()]).toEqual([1, undefined])
  await Promise.all([fetch(), fetch()])
  expect([load.mock.calls.length, get()]).toEqual([3, 'code'])
})
