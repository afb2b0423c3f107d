// Makes the files that browsers get of the app's code, pictures and fonts.
import { readFileSync, writeFileSync } from 'node:fs'
import { basename, extname, join } from 'node:path'
import { transformAsync } from '@babel/core'
import { imageSize } from 'image-size'
import { rolldown } from 'rolldown'
import { lastingName } from './lastingName.mjs'
import { root } from './run.mjs'

/** The path that the app is made for. */
const base = JSON.parse(readFileSync(join(root, 'app.json'), 'utf8')).expo.experiments.baseUrl

/** What stands in the code for these names. */
const constants = env => ({
  __DEV__: 'false',
  global: 'globalThis',
  eval: 'globalThis.eval', // by its short name it sees all variables, so that none could get a shorter one
  'process.env': '({})',
  'process.env.NODE_ENV': '"production"',
  'process.env.EXPO_OS': '"web"',
  'process.env.EXPO_BASE_URL': JSON.stringify(base),
  ...Object.fromEntries(
    Object.entries(env)
      .filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
      .map(([name, value]) => [`process.env.${name}`, JSON.stringify(value)]),
  ),
})

/** The plugins of `babel.config.js` are for our own files and for what moves by worklets. */
const babel = {
  name: 'babel',
  transform: {
    filter: { id: /\.[jt]sx?$/ },
    async handler(code, filename) {
      if (filename.includes('node_modules') && !/['"]worklet['"]|reanimated/.test(filename + code)) return
      const syntax = { '.ts': ['typescript'], '.tsx': ['typescript', 'jsx'] }[extname(filename)] ?? ['jsx']
      return transformAsync(code, {
        filename,
        cwd: root,
        caller: { name: 'rolldown', platform: 'web' },
        parserOpts: { plugins: syntax },
      })
    },
  },
}

/** Pictures and fonts become files of their own; the code gets their address, and how large a picture is. */
const assets = {
  name: 'assets',
  load: {
    filter: { id: /\.(png|jpg|webp|ttf|woff2)$/ },
    handler(path) {
      const source = readFileSync(path)
      // With a name of its own: the bundler would make one file of equal ones, such as the flags of Norway and Svalbard,
      // and the address that the code already has of the other would lead nowhere.
      const fileName = `assets/${lastingName(basename(path), source)}`
      this.emitFile({ type: 'asset', fileName, source })
      const uri = JSON.stringify(`${base}/${fileName}`)
      if (/\.(ttf|woff2)$/.test(path)) return `module.exports = ${uri}`
      const { width, height } = imageSize(source)
      return `module.exports = { uri: ${uri}, width: ${width}, height: ${height} }`
    },
  },
}

/** These files hold types alone, yet are imported as if they held values. */
const declarations = {
  name: 'declarations',
  load: { filter: { id: /expo-modules-core\/src\/ts-declarations\// }, handler: () => '' },
}

/**
 * Code that did not arrive can be asked for again, but not in Firefox: it remembers the failure of a file, and of all that
 * need it, for as long as the page stands. There the files are fetched first, and only what has arrived is imported.
 */
const askAgain = {
  name: 'ask-again',
  renderChunk(code, chunk, _options, { chunks }) {
    const present = filesOf(chunks, chunk.fileName)
    const asking = code.replace(/\bimport\((["'`])\.\/(.+?)\1\)/g, (_, _quote, name) => {
      const missing = [...filesOf(chunks, `code/${name}`)].filter(file => !present.has(file))
      return `importWhole(${missing.map(file => JSON.stringify(file.replace('code/', './')))})`
    })
    if (asking !== code) return `${importWhole}\n${asking}`
  },
}
const importWhole = `
const arrivals = {}
const fetchWhole = async file => {
  const answer = await fetch(new URL(file, import.meta.url))
  if (!answer.ok) throw new Error(file + ' did not arrive')
  await answer.blob()
}
const arrive = file =>
  (arrivals[file] ??= fetchWhole(file).catch(error => {
    delete arrivals[file]
    throw error
  }))
const importWhole = async (...files) => {
  if (navigator.userAgent.includes('Firefox')) await Promise.all(files.map(arrive))
  return import(files[0])
}`

/** The file and all that the browser loads with it. */
function filesOf(chunks, first) {
  const files = new Set([first])
  for (const file of files) for (const other of chunks[file].imports) files.add(other)
  return files
}

/**
 * Each of these is one file, with all that it needs and the groups above it have not. Else each part that two others share
 * would be a file, a hundred for the map's controls alone, and the browser would find them one after the other.
 */
const groups = [
  { name: 'start', tags: ['$initial'], priority: 3 },
  { name: 'map', test: /src\/platform\/map\/webMap\.ts$/, priority: 2 },
  {
    name: 'controls',
    test: /src\/app\/(PageStack|MenuContent|map\/(MapOverlay|OtherLayers))\.tsx$/,
    priority: 1,
  },
  { name: 'pages', minShareCount: 2 },
]

/**
 * Writes the bundle into `folder`. The `index.html` there asks at once for all that the start needs, and names what the app
 * sends for next.
 */
export async function bundleWeb(folder, env) {
  const bundle = await rolldown({
    cwd: root,
    input: 'index.ts',
    platform: 'browser',
    resolve: {
      alias: { 'react-native': 'react-native-web' },
      extensions: ['.web.tsx', '.web.ts', '.web.js', '.tsx', '.ts', '.js', '.json'],
      mainFields: ['browser', 'module', 'main'],
    },
    moduleTypes: { '.js': 'jsx' },
    transform: { define: constants(env) },
    plugins: [babel, assets, declarations, askAgain],
    checks: { moduleLevelDirective: false, bundlerTimings: false },
  })
  const { output } = await bundle.write({
    dir: folder,
    minify: true,
    comments: false,
    // Servers let browsers keep files with such a hash for good.
    hashCharacters: 'hex',
    entryFileNames: 'code/[name]-[hash:16].js',
    chunkFileNames: 'code/[name]-[hash:16].js',
    assetFileNames: 'assets/[name]-[hash:16][extname]',
    codeSplitting: { groups },
  })
  await bundle.close()

  const chunks = Object.fromEntries(output.map(file => [file.fileName, file]))
  for (const { code = '' } of output)
    for (const [name] of code.matchAll(/\bassets\/[^'"`]+-[0-9a-f]{16}\.\w+/g))
      if (!chunks[name]) throw new Error(`The code names ${name}, which is no file of the build.`)

  const first = output.find(file => file.isEntry).fileName
  const needed = filesOf(chunks, first)
  needed.delete(first)
  const controls = output.find(file => file.name === 'controls').fileName
  const tags = [
    ...[...needed].map(name => `<link rel="modulepreload" href="${base}/${name}" />`),
    `<link rel="next-code" href="${base}/${controls}" />`,
    `<script type="module" src="${base}/${first}"></script>`,
  ]
  const page = join(folder, 'index.html')
  writeFileSync(page, readFileSync(page, 'utf8').replace('</body>', `  ${tags.join('\n    ')}\n  </body>`))
}
