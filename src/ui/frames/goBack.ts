let goBackInApp = () => {}
let currentPageOfApp = () => ''

/** The app binds its navigation once, so that the kit reaches it without importing it. */
export function bindNavigation(navigation: { goBack(): void; currentPage(): string }) {
  goBackInApp = navigation.goBack
  currentPageOfApp = navigation.currentPage
}

export const goBack = () => goBackInApp()
export const currentPage = () => currentPageOfApp()
