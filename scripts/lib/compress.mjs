import { readdirSync } from 'node:fs'
import { readFile, writeFile } from 'node:fs/promises'
import { extname, join } from 'node:path'
import { promisify } from 'node:util'
import { brotliCompress, constants, gzip } from 'node:zlib'

/** The others are compressed already, or read in pieces as map archives are. */
const endings = ['.css', '.html', '.js', '.json', '.svg', '.ttf']

async function compress(path) {
  const bytes = await readFile(path)
  const params = { [constants.BROTLI_PARAM_SIZE_HINT]: bytes.length }
  await Promise.all([
    promisify(brotliCompress)(bytes, { params }).then(small => writeFile(`${path}.br`, small)),
    promisify(gzip)(bytes, { level: 9 }).then(small => writeFile(`${path}.gz`, small)),
  ])
}

/**
 * Lays compressed copies beside the files of a build, at the highest level, which takes too long for an answer.
 * Servers send them in place of the files: the local ones do, nginx with `gzip_static` and `brotli_static`.
 */
export const compressFiles = folder =>
  Promise.all(
    readdirSync(folder, { recursive: true })
      .filter(name => endings.includes(extname(name)))
      .map(name => compress(join(folder, name))),
  )
