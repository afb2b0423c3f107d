// The pieces of a route are told apart by their colours.
export const trackColor = '#bd3d9d' // reported; drawn in the colours of its altitudes
export const estimatedColor = '#000000'
export const destinationColor = 'rgba(255,255,255,0.6)'
export const planColor = 'rgba(0,0,255,0.9)'
