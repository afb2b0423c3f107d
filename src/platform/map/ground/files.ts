// The development server has these files at its root, whatever the base address of the app.
const base = __DEV__ ? '' : (process.env.EXPO_BASE_URL ?? '')

// The build adds a hash of the content to each name, so that browsers may keep the files for good.
const built: Record<string, string> = JSON.parse(process.env.EXPO_PUBLIC_GROUND_FILES ?? '{}')

/** Address of a file that the web build serves in its folder `basemap`. */
export const groundFile = (name: string) =>
  new URL(`${base}/basemap/${built[name] ?? name}`, location.href).href
