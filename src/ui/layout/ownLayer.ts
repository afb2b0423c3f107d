/** Style of what moves or fades again and again: browsers then do that without drawing the page anew. */
export const ownLayer = { willChange: 'transform, opacity' } as object
