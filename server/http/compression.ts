/*
 * Chooses an encoding that the client accepts and supplies the file's bytes in it. Results stay in
 * memory under path, tag and encoding.
 */
import { readFile } from 'node:fs/promises'
import { promisify } from 'node:util'
import { brotliCompress, constants, gzip } from 'node:zlib'

type Encoding = 'br' | 'gzip'

const compress = {
  br: (bytes: Buffer) =>
    promisify(brotliCompress)(bytes, { params: { [constants.BROTLI_PARAM_QUALITY]: 6 } }),
  gzip: (bytes: Buffer) => promisify(gzip)(bytes),
}
const endings = { br: '.br', gzip: '.gz' }

/**
 * The order of the list decides, not that of the header: "gzip, br" gives `br`.
 */
export const bestEncoding = (accepted = ''): Encoding | undefined =>
  (['br', 'gzip'] as const).find(encoding => new RegExp(`\\b${encoding}\\b`).test(accepted))

/**
 * Holds promises, so requests that come during a compression share it.
 */
const known = new Map<string, Promise<Buffer>>()

/** The file that the build has compressed, else compressed here, once for each state of the file. */
export function compressed(path: string, tag: string, encoding: Encoding) {
  const key = `${path} ${tag} ${encoding}`
  let bytes = known.get(key)
  if (!bytes) {
    bytes = readFile(path + endings[encoding]).catch(async () => compress[encoding](await readFile(path)))
    known.set(key, bytes)
  }
  return bytes
}
