import {existsSync, globSync, readFileSync} from 'node:fs'
import {dirname, join} from 'node:path'

const root = join(__dirname, '../../../..')
const aliases: Record<string, string> = {'@zv/': 'apps/zv/src/', '@/': ''}

/** The file that an import names, as a browser's build finds it. */
function fileOf(name: string, from: string) {
  const alias = Object.keys(aliases).find(start => name.startsWith(start))
  const path = alias ? join(root, aliases[alias], name.slice(alias.length)) : join(dirname(from), name)
  return ['.web.tsx', '.web.ts', '.tsx', '.ts', '/index.web.ts', '/index.ts'].map(end => path + end).find(file => existsSync(file))
}

const texts = new Map<string, string>()
function textOf(file: string) {
  if (!texts.has(file)) texts.set(file, readFileSync(file, 'utf8'))
  return texts.get(file)!
}

/** A file and all that is loaded with it: types and what is fetched later are not. */
function loadedWith(file: string, loaded = new Set<string>()) {
  if (loaded.has(file)) return loaded
  loaded.add(file)
  for (const [, name] of textOf(file).matchAll(/^(?:import|export)(?! type)[^'"]*?'([@.][^']+)'/gm)) {
    const imported = fileOf(name, file)
    if (imported) loadedWith(imported, loaded)
  }
  return loaded
}

const namesIn = (file: string, pattern: RegExp) => [...textOf(file).matchAll(pattern)].map(([, name]) => name)

/** Members that a file provides, or reads from the store. */
const providedIn = (file: string) => namesIn(file, /^provide\(\s*'(\w+)'/gm)
function readIn(file: string, members: string[]) {
  if (!/useStore\(\)|^provide\(/m.test(textOf(file))) return []
  const code = textOf(file).replace(/^(import|declare) [^]*?^(?=\S)/gm, '')
  return members.filter(member => new RegExp(`\\b${member}\\b`).test(code))
}

test('whatever is fetched as one brings along the members of the store that it reads', () => {
  const files = globSync('apps/zv/src/**/*.{ts,tsx}', {cwd: root})
    .filter(name => !/\.(test|phone|stories)\./.test(name))
    .map(name => join(root, name))
  const members = files.flatMap(providedIn)
  expect(members.length).toBeGreaterThan(10)

  const start = loadedWith(join(root, 'apps/zv/src/root/ZorvaniApp.tsx'))
  const late = files.flatMap(file => namesIn(file, /\bimport\('([@.][^']+)'\)/g).map(name => fileOf(name, file)!))
  const missing = [...new Set(late)].filter(Boolean).flatMap(entry => {
    const loaded = [...new Set([...start, ...loadedWith(entry)])]
    const provided = new Set(loaded.flatMap(providedIn))
    return loaded.flatMap(file =>
      readIn(file, members)
        .filter(member => !provided.has(member))
        .map(member => `${file} reads ${member}`),
    )
  })
  expect(missing).toEqual([])
})
