interface KeyPress {
  key: string
  preventDefault(): void
}

/** Lets the space bar press a control. In a browser it otherwise presses buttons only. */
export const pressWithSpace = (press: () => void) => ({
  onKeyDown(event: KeyPress) {
    if (event.key !== ' ') return
    event.preventDefault()
    press()
  },
})
