import type { KeyboardFocus } from './capabilities'

// Phones have none to move: their screen readers follow what a view says of itself.
const nothing = () => () => {}
export const keyboardFocus: KeyboardFocus = { enter: nothing, onHidden: nothing }
