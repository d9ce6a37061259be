const {readFileSync} = require('node:fs')
const {dirname, join} = require('node:path')

// The bundler takes in whole packages: of this one, an import from its index would bring 200 files that nobody uses.
const index = readFileSync(join(dirname(require.resolve('rxjs/package.json')), 'dist/types/index.d.ts'), 'utf8')
const files = new Map()
for (const [, names, file] of index.matchAll(/^export \{ (.+) \} from '\.\/(internal\/.+)';$/gm)) {
  for (const name of names.split(', ')) files.set(name, `rxjs/${file}`)
}

/** `import {map} from 'rxjs'` reads the file that holds `map`. */
module.exports = ({types: t}) => ({
  visitor: {
    ImportDeclaration(path) {
      const {source, specifiers, importKind} = path.node
      if (source.value !== 'rxjs' || importKind === 'type') return
      path.replaceWithMultiple(
        specifiers
          .filter(specifier => specifier.importKind !== 'type')
          .map(specifier => t.importDeclaration([specifier], t.stringLiteral(files.get(specifier.imported.name)))),
      )
    },
  },
})
