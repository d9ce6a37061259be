import {createHash} from 'node:crypto'
import {type CodeFile, joinFiles} from './joinFiles'

const KB = 1000
/** What each import on demand needs. The app's start asks for the screens. */
const needs: Record<string, string[]> = {
  app: ['app'],
  otherApp: ['otherApp', 'brand'],
  search: ['search', 'button', 'field'],
  results: ['results', 'button', 'field', 'cards'],
  account: ['account', 'button', 'map'],
}
const imports: Record<string, string[]> = {index: ['app', 'otherApp'], app: ['search', 'results', 'account']}
const lengths: Record<string, number> = {app: 300 * KB, cards: 90 * KB, map: 500 * KB}

function bundled(changed?: string): CodeFile[] {
  const filename = (name: string) =>
    `js/${name}-${createHash('md5')
      .update(name === changed ? 'changed' : name)
      .digest('hex')}.js`
  const listOf = (entry: string) => needs[entry].map(name => `/${filename(name)}`)
  return ['index', ...new Set(Object.values(needs).flat())].map(name => {
    const paths = {1: Object.fromEntries((imports[name] ?? []).map(entry => [entry, listOf(entry)]))}
    return {
      filename: filename(name),
      source: `<${name}>${JSON.stringify(paths)}${name === changed}`.padEnd(lengths[name] ?? KB),
      metadata: {
        isAsync: name !== 'index',
        modulePaths: [name],
        paths,
        entryChunks:
          name === 'index' ? Object.fromEntries(Object.keys(needs).map(entry => [entry, needs[entry].map(filename)])) : undefined,
      },
    }
  })
}

const join = (changed?: string) => joinFiles(bundled(changed), module => imports[module] ?? [])
const partsOf = ({source}: CodeFile) => [...source.matchAll(/<(\w+)>/g)].map(([, name]) => name).toSorted()

/** The parts in each file that an import asks for. */
function asksFor(files: CodeFile[], entry: string): string[][] {
  const asking = files.find(({source}) => source.includes(`"${entry}":[`))!
  const addresses: string[] = JSON.parse(new RegExp(`"${entry}":(\\[.*?\\])`).exec(asking.source)![1])
  return addresses.map(address => partsOf(files.find(({filename}) => address === `/${filename}`)!))
}

test('screens come in few files, with little that they don’t need', () => {
  const files = join()
  expect(asksFor(files, 'search')).toEqual([['button', 'field', 'search']])
  expect(asksFor(files, 'results')).toEqual([
    ['cards', 'results'],
    ['button', 'field', 'search'],
  ])
  expect(asksFor(files, 'account').toSorted()).toEqual([
    ['account', 'map'],
    ['button', 'field', 'search'],
  ])
})

test('an app starts with its own code only', () => {
  const files = join()
  expect(asksFor(files, 'app')).toEqual([['app']])
  expect(asksFor(files, 'otherApp')).toEqual([['brand', 'otherApp']])
})

test('a file has a new name when it or one that it leads to has changed', () => {
  const names = (changed?: string) => Object.fromEntries(join(changed).map(file => [partsOf(file).join(), file.filename]))
  const before = names()
  const after = names('map')
  expect(Object.keys(before).filter(parts => before[parts] !== after[parts])).toEqual(['index', 'app', 'account,map'])
})

test('phones get one file, as the bundler made it', () => {
  const files = [{filename: 'index.hbc', source: '', metadata: {}}]
  expect(joinFiles(files, () => [])).toBe(files)
})
