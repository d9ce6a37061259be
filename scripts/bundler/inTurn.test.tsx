import {runInNewContext} from 'node:vm'
import {inTurn} from './inTurn'
import type {CodeFile} from './joinFiles'

const complete = "done.push('__expo_chunk_completion__');"
const modules = (name: string) => [1, 2, 3].map(part => `\n__d('${name}${part}');`.padEnd(100)).join('')

const files: CodeFile[] = [
  {filename: 'js/index-1.js', source: `${modules('index')}\n__r('index');`, metadata: {requires: ['js/runtime-0.js']}},
  {filename: 'js/ZorvaniApp-2.js', source: `${modules('app')}\n${complete}`, metadata: {isAsync: true}},
  {filename: 'js/Search-3.js', source: 'load(["/js/Shared-4.js","/js/ZorvaniApp-2.js","/js/Search-3.js"])', metadata: {isAsync: true}},
]

const addressesOf = (module: string, [, ...made]: CodeFile[]) => {
  if (/SearchOptions|SearchResult/.test(module)) return ['/js/Search-3.js']
  return /ZorvaniApp/.test(module) ? JSON.parse(/\[.*\]/.exec(made.at(-1)!.source)![0]).slice(0, -1) : []
}

/** What a file does in a browser: modules that it brings, that it runs, files that it has travel. */
function run({source}: CodeFile) {
  const [brought, ran, done] = [[], [], []] as string[][]
  document.head.innerHTML = ''
  const __d = (name: string) => brought.push(name)
  const __r = (name: string) => ran.push(name)
  runInNewContext(source, {__d, __r, done, document, history, location})
  return {brought, ran, isComplete: done.length > 0, asked: asked()}
}

const links = () => [...document.querySelectorAll('link')]
const asked = () => links().map(link => link.getAttribute('href'))

test('the first part of a start’s files has the next ones travel, and the second brings the rest', () => {
  const [indexFirst, index, appFirst, app, search] = inTurn(files, addressesOf)
  const next = [`/${appFirst.filename}`, '/js/Shared-4.js', `/${app.filename}`]
  expect(run(indexFirst)).toEqual({brought: ['index1', 'index2'], ran: [], isComplete: false, asked: next})
  links()[1].dispatchEvent(new Event('load'))
  expect(asked()).toEqual(next)
  links()[0].dispatchEvent(new Event('load'))
  expect(asked()).toEqual([...next, '/js/Search-3.js'])

  expect(run(index)).toEqual({brought: ['index3'], ran: ['index'], isComplete: false, asked: []})
  expect(run(appFirst)).toEqual({brought: ['app1'], ran: [], isComplete: true, asked: []})
  expect(run(app)).toEqual({brought: ['app2', 'app3'], ran: [], isComplete: true, asked: []})
  expect(index.metadata.requires).toEqual(['js/runtime-0.js', indexFirst.filename])
  expect(search.source).toBe(`load(["/js/Shared-4.js","/${appFirst.filename}","/${app.filename}","/${search.filename}"])`)
})

test('the code of another page than the first travels at once', () => {
  history.replaceState({pages: [{name: 'routes/SEARCH-RESULT-HOME-STACK'}]}, '')
  expect(run(inTurn(files, addressesOf)[0]).asked.at(-1)).toBe('/js/Search-3.js')
})
