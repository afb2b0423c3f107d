module.exports = api => {
  const isWeb = api.caller(caller => caller?.platform === 'web')
  return {
    presets: [['babel-preset-expo', { worklets: false, reanimated: false }]],
    plugins: [
      // Finds the style sheets of every file below this folder.
      ['react-native-unistyles/plugin', { root: 'src' }],
      // Browsers run worklets as they stand; phones need their source text too. Has to stand last.
      ['react-native-worklets/plugin', { omitNativeOnlyData: isWeb }],
    ],
  }
}
