import { readFileSync } from 'node:fs'
import { SourceMap } from 'node:module'

let map

/** What an error tells, with the places in the project's own code through which it came. */
export function toSources(stack, bundle) {
  map ??= new SourceMap(JSON.parse(readFileSync(`${bundle}.map`, 'utf8')))
  const lines = stack.split('\n').map(line => {
    const [, name = '', row, column] = /^ +at (.+ )?\(?.+\.js:(\d+):(\d+)\)?$/.exec(line) ?? []
    if (!row) return line
    const { fileName = '', lineNumber } = map.findOrigin(Number(row), Number(column))
    return fileName.startsWith('/src/') ? `  in ${name}${fileName.slice(1)}:${lineNumber}` : ''
  })
  return lines.filter(Boolean).join('\n')
}
