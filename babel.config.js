// The test runner knows no `import()`.
const importByRequire = ({ template }) => {
  const build = template.expression(
    'Promise.resolve().then(() => { const file = require(PATH); return { default: file, ...file } })',
  )
  return {
    visitor: {
      CallExpression(path) {
        if (path.node.callee.type === 'Import') path.replaceWith(build({ PATH: path.node.arguments[0] }))
      },
    },
  }
}

module.exports = api => {
  const isWeb = api.caller(caller => caller?.platform === 'web')
  const isTest = api.env('test')
  // Rolldown itself translates what Metro and the test runner leave to these.
  const isRolldown = api.caller(caller => caller?.name === 'rolldown')
  return {
    presets: isRolldown ? [] : [['babel-preset-expo', { worklets: false, reanimated: false }]],
    plugins: [
      ...(isTest ? [importByRequire] : []),
      // Finds the style sheets of every file below this folder.
      ['react-native-unistyles/plugin', { root: 'src' }],
      // Browsers run worklets as they stand; phones need their source text too. Has to stand last.
      ['react-native-worklets/plugin', { omitNativeOnlyData: isWeb }],
    ],
  }
}
