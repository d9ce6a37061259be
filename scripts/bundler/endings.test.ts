import {globSync} from 'node:fs'

// For browsers the bundler looks for "x.web.ts", "x.ts" and only then for "x.web.tsx".
test('a file for one platform ends as the one for all others does', () => {
  const files = new Set(globSync('{apps,core,design-system,feature,platform}/**/*.{js,jsx,ts,tsx}'))
  const hidden = [...files].filter(file => {
    const [, name, ending] = /^(.+)\.(?:web|ios|android|native)\.(\w+)$/.exec(file) ?? []
    return name && !files.has(`${name}.${ending}`) && ['js', 'jsx', 'ts', 'tsx'].some(other => files.has(`${name}.${other}`))
  })
  expect(files.size).toBeGreaterThan(1000)
  expect(hidden).toEqual([])
})
