// The second half of `npm run imports`: a file reads only those parts of the state whose slices it may import.
import { join, relative } from 'node:path'
import ts from 'typescript'
import rules from '../.dependency-cruiser.cjs'
import { root } from './lib/ready.mjs'

/**
 * `paths` may be one pattern, a list, or absent. Absent matches nothing, so a missing `pathNot`
 * makes no exception.
 */
const matches = (file, paths = []) => [paths].flat().some(path => RegExp(path).test(file))

/**
 * Applies the forbidden rules to a pair of files without there being an import. One rule that fits
 * both reader and slice is enough to refuse.
 */
const mayImport = (reader, slice) =>
  !rules.forbidden.some(({ from, to }) => {
    if (!to.path || !matches(reader, from.path) || matches(reader, from.pathNot)) return false
    // `$1` stands for what the first group of `from.path` caught in the reader. If that group
    // caught `map`, a `pathNot` of `^src/$1/` becomes `^src/map/`, which leaves a folder its own
    // slice.
    const own = to.pathNot?.replace('$1', reader.match(from.path)[1])
    return matches(slice, to.path) && !matches(slice, own)
  })

const { fileNames, options } = ts.getParsedCommandLineOfConfigFile(join(root, 'tsconfig.json'), {}, ts.sys)
const program = ts.createProgram(fileNames, options)
const checker = program.getTypeChecker()
/**
 * The patterns of the rules are matched against paths from the root with forward slashes, so those
 * of Windows are turned.
 */
const pathOf = node => relative(root, node.getSourceFile().fileName).replaceAll('\\', '/')

// Each slice declares its part of this interface in its own file.
const state = program
  .getSourceFile(join(root, 'src/store/state.ts'))
  .statements.find(ts.isInterfaceDeclaration)
const parts = checker.getTypeAtLocation(state).getProperties()

for (const file of program.getSourceFiles()) {
  const reader = pathOf(file)
  // The parts that this file may not read, by name, each with the declaration that leads to its
  // slice.
  const closed = new Map(
    parts
      .map(part => [part.name, part.declarations[0]])
      .filter(([, slice]) => !mayImport(reader, pathOf(slice))),
  )
  const look = node => {
    // `state.user` or `{ user }`
    const isRead = ts.isPropertyAccessExpression(node) || ts.isBindingElement(node)
    // In `{ user: me }` the part is `propertyName`, in `{ user }` it is `name`. Other nodes give
    // `false`, which is no key of `closed`.
    const name = isRead && (node.propertyName ?? node.name).text
    if (closed.has(name)) {
      const record = checker.getTypeAtLocation(node.expression ?? node.parent)
      // Other types may have a property of the same name. Only when it comes from the very same
      // declaration is this a read of the state.
      const slice = record.getProperty(name)?.declarations?.[0]
      if (slice === closed.get(name)) {
        const line = file.getLineAndCharacterOfPosition(node.getStart()).line + 1
        console.error(`${reader}:${line} reads \`${name}\` and may not import ${pathOf(slice)}`)
        // Only the exit code is set, so the search goes on and reports the remaining reads too.
        process.exitCode = 1
      }
    }
    ts.forEachChild(node, look)
  }
  if (closed.size) look(file)
}
