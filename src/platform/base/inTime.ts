/** An answer that may never come: it is refused once its time (ms) is over. */
export const inTime = <T>(answer: Promise<T>, time: number, refusal: () => Error): Promise<T> =>
  Promise.race([answer, new Promise<never>((_, reject) => setTimeout(() => reject(refusal()), time))])
