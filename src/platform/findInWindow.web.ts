/*
 * Tells a view's place in the window and its size as one object.
 */
import type { FindInWindow } from './capabilities'

export const findInWindow: FindInWindow = (view, tell) =>
  view.measureInWindow((x, y, width, height) => tell({ x, y, width, height }))
