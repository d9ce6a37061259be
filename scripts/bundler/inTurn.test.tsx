import {runInNewContext} from 'node:vm'
import {inTurn} from './inTurn'
import type {CodeFile} from './joinFiles'

const complete = "done.push('__expo_chunk_completion__');"
const modules = (name: string) => [1, 2, 3].map(part => `\n__d('${name}${part}');`.padEnd(100)).join('')

const files: CodeFile[] = [
  {filename: 'js/index-1.js', source: `${modules('index')}\n__r('index');`, metadata: {requires: ['js/runtime-0.js']}},
  {filename: 'js/ZorvaniApp-2.js', source: `${modules('app')}\n${complete}`, metadata: {isAsync: true}},
  {filename: 'js/Search-3.js', source: 'load(["/js/ZorvaniApp-2.js","/js/Search-3.js"])', metadata: {isAsync: true}},
]

const addressesOf = (module: string) =>
  /ZorvaniApp/.test(module) ? ['/js/ZorvaniApp-2.js'] : /SearchOptions/.test(module) ? ['/js/Search-3.js'] : []

/** What a file does in a browser: modules that it brings, that it runs, files that it has travel. */
function run({source}: CodeFile) {
  const [brought, ran, done] = [[], [], []] as string[][]
  document.head.innerHTML = ''
  const __d = (name: string) => brought.push(name)
  const __r = (name: string) => ran.push(name)
  runInNewContext(source, {__d, __r, done, document, history, location})
  return {brought, ran, isComplete: done.length > 0, asked: [...document.querySelectorAll('link')].map(link => link.getAttribute('href'))}
}

test('the first part of a start’s files has the next ones travel, and the second brings the rest', () => {
  const [indexFirst, index, appFirst, app, search] = inTurn(files, addressesOf)
  expect(run(indexFirst)).toEqual({
    brought: ['index1', 'index2'],
    ran: [],
    isComplete: false,
    asked: [`/${appFirst.filename}`, `/${app.filename}`],
  })
  expect(run(index)).toEqual({brought: ['index3'], ran: ['index'], isComplete: false, asked: []})
  expect(run(appFirst)).toEqual({brought: ['app1', 'app2'], ran: [], isComplete: true, asked: [`/${search.filename}`]})
  expect(run(app)).toEqual({brought: ['app3'], ran: [], isComplete: true, asked: []})
  expect(index.metadata.requires).toEqual(['js/runtime-0.js', indexFirst.filename])
  expect(search.source).toBe(`load(["/${appFirst.filename}","/${app.filename}","/${search.filename}"])`)
})
