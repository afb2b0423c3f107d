// Reports an error as one that nobody caught, without stopping the code that met it.
export function throwLater(error: unknown) {
  setTimeout(() => {
    throw error
  })
}
