import type { KeyboardFocus } from './capabilities'

// Phones have none to move: their screen readers follow what a view says of itself.
export const keyboardFocus: KeyboardFocus = { enter: () => () => {} }
