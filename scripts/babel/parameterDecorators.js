const {parameterVisitor} = require('babel-plugin-transform-typescript-metadata/lib/parameter/parameterVisitor')

/** `@inject(token)` on a constructor parameter becomes a decorator of the class, which is where Babel calls them. */
module.exports = () => ({
  visitor: {
    // This runs before the types are removed, or tokens that are otherwise used as types would lose their import.
    Program(program) {
      program.traverse({
        ClassDeclaration(path) {
          for (const member of path.get('body.body')) parameterVisitor(path, member)
          path.parentPath.scope.crawl()
        },
      })
    },
  },
})
