/** In points. A lower window has no room above the controls, but beside them. */
export const LOW_WINDOW = 480
