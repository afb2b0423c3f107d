// The folders of src form layers; an import points down, for types too.
const base = 'contract|platform|store|i18n|format|geo|api|loading|ui'

// The features in their order: each may use those before it. What several need stands in the first of them.
const features = [
  'map',
  'weather',
  'playback',
  'history',
  'pickers',
  'bookmarks',
  'filters',
  'alerts',
  'stations',
  'aircraft',
  'flight',
  'airlines',
  'airports',
  'fleet',
  'site',
  'search',
  'augmented',
  'account',
  'feedback',
  'firstStart',
  'settings',
  'legend',
  'mapOptions',
]
/**
 * Joined by | this fits between the brackets of the path patterns below, as in
 * `^src/(map|weather|…)/`, so a feature added to the list enters those rules by itself.
 */
const allFeatures = features.join('|')
/**
 * The string holds `\.test\.tsx?$`, which matches names ending in .test.ts or .test.tsx. Rules
 * that give it as pathNot let tests import across the layers; circles and misplaced folders count
 * for tests too.
 */
const tests = '\\.test\\.tsx?$'

// The order of the features becomes one rule for each but the last, which has nothing after it to
// forbid: `legend` may not import `mapOptions`, `map` none of the others. In a target, `$1` stands
// for the folder caught by the source pattern, so `legend` may use `src/map/x.ts` but not
// `src/map/inner/x.ts`. `tsPreCompilationDeps` makes imports of types count as well, yet a circle
// with a type-only link in it passes.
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
    ...features.slice(0, -1).map((feature, place) => ({
      name: `${feature}-stands-below-the-features-after-it`,
      severity: 'error',
      from: { path: `^src/${feature}/`, pathNot: tests },
      to: { path: `^src/(${features.slice(place + 1).join('|')})/` },
    })),
    {
      name: 'inner-folders-are-a-features-own',
      severity: 'error',
      from: { path: `^src/(${allFeatures})/`, pathNot: tests },
      to: { path: `^src/(${allFeatures})/[^/]+/`, pathNot: '^src/$1/' },
    },
    {
      name: 'core-stands-below-features',
      severity: 'error',
      from: { path: `^src/(core|${base})/`, pathNot: tests },
      to: { path: `^src/(${allFeatures})/` },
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
      from: { path: '^src/(platform|contract)/', pathNot: tests },
      to: { path: '^src/', pathNot: '^src/($1|contract)/' },
    },
    {
      name: 'every-folder-has-its-place',
      severity: 'error',
      from: { path: '^src/', pathNot: `^src/(${base}|core|${allFeatures}|app|assets)/` },
      to: {},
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
