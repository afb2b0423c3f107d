/** Address of a file that the web build serves in its folder `basemap`. */
export const groundFile = (name: string) =>
  new URL(`${process.env.EXPO_BASE_URL ?? ''}/basemap/${name}`, location.href).href
