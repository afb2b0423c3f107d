/** Reports an error as one that nobody caught, without stopping the code that met it. */
export function throwLater(error: unknown) {
  setTimeout(() => {
    throw error
  })
}

/** A listener that stops neither its caller nor the listeners after it when it fails. */
export const guarded =
  <Values extends unknown[], Answer>(listener: (...values: Values) => Answer) =>
  (...values: Values): Answer | undefined => {
    try {
      return listener(...values)
    } catch (error) {
      throwLater(error)
    }
  }
