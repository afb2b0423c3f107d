/**
 * Style of all parts of a label. Browsers go through every clipped area of the page whenever something moves on it, and
 * hundreds of labels have thousands of parts.
 */
export const unclipped = { overflow: 'visible' } as const
