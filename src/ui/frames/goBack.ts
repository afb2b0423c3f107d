let goBackInApp = () => {}

/** The app binds its navigation once, so that the kit reaches it without importing it. */
export function bindGoBack(goBack: () => void) {
  goBackInApp = goBack
}

export const goBack = () => goBackInApp()
