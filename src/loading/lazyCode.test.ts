import { crashReporter } from '@/platform/crashReporter'
import { lazyCode } from './lazyCode'

test('all who wait share one try, whose failure is reported once, and the next one asks anew', async () => {
  const report = jest.spyOn(crashReporter, 'recordError')
  const load = jest.fn().mockRejectedValueOnce(new Error('faulty')).mockResolvedValue('code')
  const { fetch, get } = lazyCode(load)
  const answers = await Promise.allSettled([fetch(), fetch()])
  expect(answers.map(({ status }) => status)).toEqual(['rejected', 'rejected'])
  expect([report.mock.calls.length, get()]).toEqual([1, undefined])
  await Promise.all([fetch(), fetch()])
  expect([load.mock.calls.length, get()]).toEqual([2, 'code'])
})
