import type { FindInWindow } from './capabilities'

/** The app fills the window. Android's `measureInWindow` leaves out what the status bar takes of it. */
export const findInWindow: FindInWindow = (view, tell) =>
  view.measure((_x, _y, width, height, x, y) => tell({ x, y, width, height }))
