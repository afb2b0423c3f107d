import { useLoading } from '@/loading/useLoading'

/** What a picker searches on the device. Until it is there, and without it, the server alone is searched. */
export const useKnownList = <Index>(load: () => Promise<Index>) =>
  useLoading(async () => {
    await new Promise<void>(resolve => setTimeout(resolve)) // making it takes a while: first the picker is drawn
    return load()
  }).answer
