/** Draws the focus of a control around it instead of inside, in a browser: for the `_web` part of its style. */
export const ringAround = (distance: number) => ({
  '_focus-visible': { outlineOffset: distance, boxShadow: 'none' },
})
