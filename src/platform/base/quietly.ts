import { crashReporter } from '../crashReporter'

// For calls without a result: the crash reporter hears of a failure, the caller does not.
export function quietly(call: () => unknown) {
  Promise.resolve().then(call).catch(crashReporter.recordError)
}
