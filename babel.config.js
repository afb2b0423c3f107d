module.exports = api => {
  api.cache(true)
  return {
    presets: ['babel-preset-expo'],
    // Finds the style sheets of every file below this folder.
    plugins: [['react-native-unistyles/plugin', { root: 'src' }]],
  }
}
