/*
 * Sends an error with a token in its address and another in its request headers through the
 * reporter, and checks what the connected service and the recorder hold of it.
 */
import { records } from './base/recorder'
import type { CrashReporter } from './capabilities'
import { crashReporter } from './crashReporter'
import { services } from './services'

test('the error of a request is reported without its tokens', () => {
  const recordError = jest.fn()
  services.connect('crashReporter', { recordError } as unknown as CrashReporter)
  const error = Object.assign(new Error('No answer from https://www.tovren.test/a?token=secret&page=2'), {
    config: { headers: { Authorization: 'Bearer secret' } },
  })
  crashReporter.recordError(error)

  const [reported] = recordError.mock.calls[0]
  // Only the value of the token goes: its name and the other parameters stay.
  expect(reported.message).toBe('No answer from https://www.tovren.test/a?token=&page=2')
  expect(reported.stack).toContain('crashReporter.test')
  // Spreading copies enumerable properties such as `config`, but not the stack, which is therefore
  // listed by itself.
  expect(JSON.stringify([{ ...reported }, reported.stack, records('crash')])).not.toContain('secret')
})
