/*
 * Bundles one entry module into a single script in memory and serves it in a bare page on a local
 * port, so that a browser can be steered at a map alone. The bundle is made once, before the
 * server listens, so later changes to the source need a new call. `/` and `/page.js` are answered
 * from memory, other paths from `public`. The caller gets the server with its address and has to
 * close it.
 */
import { createReadStream, statSync } from 'node:fs'
import { createServer } from 'node:http'
import { join, normalize } from 'node:path'
import { build } from 'rolldown'
import { root } from './run.mjs'

/** Lets whoever opened the page ask its map what it shows. */
const withProbe = page => ({
  name: 'probe',
  // Only the entry module is extended, since its path alone equals `page`. `probe` is a getter, so
  // each read asks for the map anew and works also when the map appears after this code has run.
  transform(code, path) {
    if (path !== page) return
    return `${code}
      import { probeOf } from '@/platform/map/mapProbe'
      Object.defineProperty(globalThis, 'probe', { get: () => probeOf('map') })`
  },
})

async function bundlePage(entry) {
  const { output } = await build({
    cwd: root,
    input: entry,
    write: false,
    platform: 'browser',
    plugins: [withProbe(join(root, entry))],
    resolve: {
      alias: { 'react-native': 'react-native-web', '@': join(root, 'src') },
      extensions: ['.web.tsx', '.web.ts', '.tsx', '.ts', '.mjs', '.js', '.json'],
    },
    moduleTypes: { '.png': 'dataurl' },
    transform: {
      define: {
        __DEV__: 'false',
        global: 'globalThis',
        'process.env.NODE_ENV': '"production"',
        'process.env.EXPO_BASE_URL': '""',
        'process.env.EXPO_PUBLIC_TEST_HOOK': '"1"',
        'process.env.EXPO_PUBLIC_BUILD_NUMBER': '"1"',
        'process.env.EXPO_PUBLIC_GROUND_FILES': '"{}"',
      },
    },
    checks: { moduleLevelDirective: false },
    output: { minify: true, codeSplitting: false },
  })
  // Without code splitting all the code is in this one output, so the page needs no other script.
  return output[0].code
}

const page = `<!doctype html><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<style>html, body, #root { height: 100%; margin: 0 } #root { display: flex }</style>
<div id="root"></div><script type="module" src="page.js"></script>`

/**
 * Answers with the whole file, or with the part that `range` names; both ends count. Of 1000
 * bytes, `bytes=0-99` gives 100 bytes, `bytes=900-` the last 100, and `bytes=900-5000` is cut to
 * end at 999.
 */
function sendFile(path, range, response) {
  const { size } = statSync(path)
  const [, from, to] = /bytes=(\d+)-(\d*)/.exec(range ?? '') ?? [null, 0, '']
  const start = Number(from)
  const end = to === '' ? size - 1 : Math.min(Number(to), size - 1)
  response.writeHead(range ? 206 : 200, {
    'Content-Length': end - start + 1,
    'Content-Range': `bytes ${start}-${end}/${size}`,
  })
  createReadStream(path, { start, end }).pipe(response)
}

/** Serves a page that holds a map and little else, with the files of `public`. */
export async function servePage(entry) {
  const script = await bundlePage(entry)
  const server = createServer((request, response) => {
    const path = normalize(new URL(request.url, 'http://localhost').pathname)
    if (path === '/') return response.setHeader('Content-Type', 'text/html').end(page)
    if (path === '/page.js') return response.setHeader('Content-Type', 'text/javascript').end(script)
    try {
      sendFile(join(root, 'public', path), request.headers.range, response)
    } catch {
      // For a missing file `statSync` throws before any header is written, so the status can still
      // be set here.
      response.writeHead(404).end()
    }
  })
  // Port 0 lets the system choose a free one, so the address is known only after this wait.
  await new Promise(resolve => server.listen(0, '127.0.0.1', resolve))
  return { server, address: `http://127.0.0.1:${server.address().port}/` }
}
