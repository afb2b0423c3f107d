/** Fills `{{name}}` in one pass, so that nothing in a value is taken for a placeholder. */
export const fillIn = (text: string, values: Record<string, unknown> = {}): string =>
  text.replace(/\{\{(\w+)\}\}/g, (placeholder, name) =>
    Object.hasOwn(values, name) && values[name] !== undefined ? String(values[name]) : placeholder,
  )
