import { join } from 'node:path'
import ts from 'typescript'

export interface Sample {
  /** What the compiler's complaint is about: "GET /stations/EXT-0042/info". */
  name: string
  /** The type that the app relies on, with the file of the contract that holds it: "stations.StationInfo". */
  type: string
  answer: unknown
}

/** More of a list adds nothing but time. */
const enough = 40

function shortened(value: unknown): unknown {
  if (Array.isArray(value)) return value.slice(0, enough).map(shortened)
  if (typeof value !== 'object' || value === null) return value
  return Object.fromEntries(
    Object.entries(value)
      .slice(0, 150)
      .map(([key, part]) => [key, shortened(part)]),
  )
}

const file = join(__dirname, '../../src/contract/samples.ts')

/** Lets the compiler say where answers differ from the types that the app relies on. */
export function typeErrors(samples: Sample[]): string[] {
  const files = new Set(samples.flatMap(({ type }) => type.match(/\w+(?=\.)/g) ?? []))
  const head = [
    ...[...files].map(name => `import type * as ${name} from './${name}'`),
    'type Frozen<T> = { readonly [K in keyof T]: Frozen<T[K]> }',
  ]
  // One line for each sample, by which its errors are told apart. Further keys are allowed.
  const lines = samples.map(({ answer, type }, index) => {
    const literal = JSON.stringify(shortened(answer)) ?? 'undefined'
    return `{ const answer = ${literal} as const; const typed: Frozen<${type}> = answer; use${index}(typed) }`
  })
  const uses = samples.map((_, index) => `declare function use${index}(value: unknown): void`)
  const source = [...head, ...lines, ...uses].join('\n')

  const options: ts.CompilerOptions = {
    strict: true,
    noEmit: true,
    target: ts.ScriptTarget.ES2022,
    types: [],
  }
  const host = ts.createCompilerHost(options)
  const { fileExists, getSourceFile } = host
  host.fileExists = name => name === file || fileExists(name)
  host.getSourceFile = (name, language, ...others) =>
    name === file ? ts.createSourceFile(name, source, language) : getSourceFile(name, language, ...others)

  const program = ts.createProgram([file], options, host)
  return ts.getPreEmitDiagnostics(program).map(({ file: place, messageText, start = 0 }) => {
    const line = place?.getLineAndCharacterOfPosition(start).line ?? 0
    const sample = samples[line - head.length]
    return `${sample?.name ?? place?.fileName}: ${ts.flattenDiagnosticMessageText(messageText, '\n')}`
  })
}
