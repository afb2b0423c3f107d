import { crashReporter } from '@/platform/crashReporter'

const reported = new Set<string>()

/** Many parts may wait for one file, and ask for it again and again. */
function reportOnce(error: unknown) {
  const name = String(error)
  if (reported.has(name)) return
  reported.add(name)
  crashReporter.recordError(error)
}

/** Code that is no part of the first download. All who wait for it share one try; the next one asks anew. */
export function lazyCode<Code>(load: () => Promise<Code>) {
  let code: Code | undefined
  let attempt: Promise<Code> | undefined

  async function tryOnce() {
    try {
      code = await load()
      return code
    } catch (error) {
      attempt = undefined
      reportOnce(error) // it may have arrived with a fault
      throw error
    }
  }

  return {
    fetch() {
      attempt ??= tryOnce()
      return attempt
    },
    /** Missing until it has arrived. */
    get: () => code,
  }
}
