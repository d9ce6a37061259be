/** Rules that the linter doesn't have itself, for what only phones do otherwise. */
export default {
  meta: {name: 'phones'},
  rules: {
    'no-compare-with-language': {
      create: context => ({
        'CallExpression[callee.property.name="localeCompare"][arguments.length>1]'(node) {
          context.report({
            node,
            message: 'Android looks through all its languages for each comparison: take one `Intl.Collator` for the whole list.',
          })
        },
      }),
    },
  },
}
