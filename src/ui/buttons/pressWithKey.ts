/** A key pressed in a browser. */
export interface KeyPress {
  key: string
  target: unknown
  preventDefault(): void
}

/** Lets a key press a control: browsers see to it for buttons alone. */
export const pressWithKey = (key: ' ' | 'Enter', press: () => void) => ({
  onKeyDown(event: KeyPress) {
    if (event.key !== key) return
    event.preventDefault()
    press()
  },
})
