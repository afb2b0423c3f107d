// The development server has these files at its root, whatever the base address of the app.
const base = __DEV__ ? '' : (process.env.EXPO_BASE_URL ?? '')

/** Address of a file that the web build serves in its folder `basemap`. */
export const groundFile = (name: string) => new URL(`${base}/basemap/${name}`, location.href).href
