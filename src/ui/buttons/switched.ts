/** Tells screen readers of a button that switches something on and off whether it is on. */
export const switched = (isOn?: boolean) =>
  isOn !== undefined && { accessibilityState: { selected: isOn }, 'aria-pressed': isOn }
