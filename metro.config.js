const { getDefaultConfig } = require('expo/metro-config')

const config = getDefaultConfig(__dirname)
config.resolver.assetExts.push('woff2')

// Builds with and without the test hook take different code out: they must not share translated files.
config.cacheVersion = `test-hook-${process.env.EXPO_PUBLIC_TEST_HOOK ?? '0'}`

module.exports = config
