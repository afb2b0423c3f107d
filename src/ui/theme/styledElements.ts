/** How the styling library hears which elements wear a style. It keeps this to itself. */
export interface StyledElements {
  remove(element: HTMLElement | null, className?: string): void
}

/**
 * A scroll view that was drawn more than once tells the library that an element goes, but not which: the library would
 * keep the element for ever, and with it all of its closed page. Here it lets go of whatever has left the page.
 * When the library or the browser's components are updated, see whether the test beside this file passes without it.
 */
export function letGoOfClosedPages(styled: StyledElements, wearers: Map<string, Set<HTMLElement>>) {
  const { remove } = styled

  function letGo() {
    for (const [className, elements] of wearers) {
      for (const element of elements) if (!element.isConnected) remove(element, className)
    }
  }

  styled.remove = (element, className) => {
    if (element) remove(element, className)
    // It is on the page until React has finished.
    else if (className) queueMicrotask(letGo)
  }
}
