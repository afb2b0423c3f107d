// Android shows Google's map, which ends the app unless its manifest has a key.
const { default: withMaps } = require('react-native-maps/app.plugin.js')

const name = 'EXPO_PUBLIC_GOOGLE_MAP_KEY'

// The other commands read this, too, and need no key.
const [command, ...options] = process.argv.slice(2)
const makesAndroid = command === 'run:android' || (command === 'prebuild' && !options.includes('ios'))

module.exports = config => {
  const key = process.env[name]
  if (makesAndroid && !key) throw new Error(`The map on Android needs a key from Google. Set ${name} to it.`)
  return withMaps(config, { androidGoogleMapsApiKey: key })
}
