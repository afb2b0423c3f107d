// The folders of src form layers; an import may point sideways or down, never up.
const features = [
  ...['map', 'weather', 'fleet', 'augmented', 'flight', 'aircraft', 'airlines', 'airports', 'playback'],
  ...['search', 'filters', 'stations', 'alerts', 'settings', 'account'],
].join('|')
const base = 'api|ui|i18n|platform|store'
const tests = '\\.test\\.tsx?$'

module.exports = {
  forbidden: [
    {
      name: 'no-circles',
      severity: 'error',
      from: {},
      to: { circular: true, viaOnly: { dependencyTypesNot: ['type-only'] } },
    },
    {
      name: 'only-app-imports-app',
      severity: 'error',
      from: { path: '^src/', pathNot: ['^src/app/', tests] },
      to: { path: '^src/app/' },
    },
    {
      name: 'core-stands-below-features',
      severity: 'error',
      from: { path: `^src/(core|${base})/`, pathNot: tests },
      to: { path: `^src/(${features})/` },
    },
    {
      name: 'base-stands-below-core',
      severity: 'error',
      from: { path: `^src/(${base})/`, pathNot: tests },
      to: { path: '^src/core/' },
    },
    {
      name: 'platform-stands-alone',
      severity: 'error',
      from: { path: '^src/platform/', pathNot: tests },
      to: { path: '^src/(?!platform/)' },
    },
  ],
  options: {
    doNotFollow: { path: 'node_modules' },
    exclude: { path: '^node_modules' },
    tsPreCompilationDeps: true,
    tsConfig: { fileName: 'tsconfig.json' },
    enhancedResolveOptions: { extensions: ['.web.tsx', '.web.ts', '.tsx', '.ts', '.js', '.json'] },
  },
}
