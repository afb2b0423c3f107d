import { crashReporter } from '@/platform/crashReporter'

/** For calls without a result: the crash reporter hears of a failure, the caller does not. */
export async function quietly(call: () => unknown): Promise<void> {
  try {
    await call()
  } catch (error) {
    crashReporter.recordError(error)
  }
}
