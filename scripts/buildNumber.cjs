// Stores take a build only under a higher number than the one before.
const number = process.env.EXPO_PUBLIC_BUILD_NUMBER || '1'

module.exports = ({ ios, android, ...config }) => ({
  ...config,
  ios: { ...ios, buildNumber: number },
  android: { ...android, versionCode: Number(number) },
})
