const {readFileSync} = require('node:fs')
const {dirname, join, relative} = require('node:path')

/** What names a file for each export of a package, and the folder of these files. */
const indexes = {
  rxjs: ['dist/types/index.d.ts', 'dist/cjs'],
  expo: ['build/Expo.js', 'build'],
  '@react-navigation/native': ['lib/module/index.js', 'lib/module'],
  '@react-navigation/core': ['lib/module/index.js', 'lib/module'],
  '@react-navigation/routers': ['lib/module/index.js', 'lib/module'],
}

/** Where each export of a package is, and what it is called there, unless it is the whole file. Some packages hand on all that another one has. */
function exportsOf(name) {
  const [index, folder] = indexes[name].map(path => join(__dirname, '../../node_modules', name, path))
  const text = readFileSync(index, 'utf8')
  const found = new Map()
  for (const [, other] of text.matchAll(/^export \* from '(@.+)';$/gm)) for (const entry of exportsOf(other)) found.set(...entry)
  const wholeFiles = new Map(
    [...text.matchAll(/^import \* as (\w+) from "\.(.+)";$/gm)].map(([, local, file]) => [local, join(folder, file)]),
  )
  for (const [, names, file] of text.matchAll(/^export \{ (.+) \}(?: from ['"]\.(.+)['"])?;$/gm)) {
    for (const [local, exported = local] of names.split(', ').map(each => each.split(' as '))) {
      const whole = file ? undefined : wholeFiles.get(local)
      found.set(exported, whole ? {file: whole} : {file: file ? join(folder, file) : index, local})
    }
  }
  return found
}

/**
 * `import {map} from 'rxjs'` reads the file that holds `map`. The bundler takes in whole packages: an import from the index of these would
 * bring hundreds of files that nobody uses.
 */
module.exports = ({types: t}, {packages}) => {
  const known = new Map(packages.map(name => [name, exportsOf(name)]))
  return {
    visitor: {
      ImportDeclaration(path, {filename}) {
        const {source, specifiers, importKind} = path.node
        const files = known.get(source.value)
        if (!files || importKind === 'type' || specifiers.length === 0) return
        const values = specifiers.filter(each => each.importKind !== 'type')
        if (!values.every(each => t.isImportSpecifier(each) && files.has(each.imported.name))) return
        path.replaceWithMultiple(
          values.map(each => {
            const {file, local} = files.get(each.imported.name)
            return t.importDeclaration(
              [local ? t.importSpecifier(each.local, t.identifier(local)) : t.importNamespaceSpecifier(each.local)],
              t.stringLiteral(`./${relative(dirname(filename), file)}`),
            )
          }),
        )
      },
    },
  }
}
