import type {CodeFile} from './joinFiles'

/** The share of a file that comes first: on a slow line the rest of it arrives while a request is on its way. */
const FIRST_PART = 0.38

/** Which of the products that a build may serve. */
const PRODUCT = 'globalThis.__BUILD__?.BUILD_PROFILE'
/** The page that a reload opens again, else the address; it is empty where people begin. */
const PAGE = 'history.state?.pages?.at(-1)?.name ?? location.search + location.hash'

/** What follows the files that an app starts with, by what the browser knows. */
const FOLLOWERS = [
  {file: 'index', by: PRODUCT, modules: {kvt: ['apps/kvt/src/root/KelmoraApp.tsx']}, otherwise: ['apps/zv/src/root/ZorvaniApp.tsx']},
  {
    file: 'ZorvaniApp',
    by: PAGE,
    modules: {
      '': ['apps/zv/src/root/stacks/SearchOptionsStackNavigator.tsx', 'apps/zv/src/screens/search/options/SearchOptionsScreen.tsx'],
      'routes/SEARCH-RESULT-HOME-STACK': ['apps/zv/src/root/stacks/SearchResultStackNavigator.tsx'],
    },
  },
  {file: 'KelmoraApp', by: PAGE, modules: {'': ['apps/kvt/src/screens/search/SearchScreen.tsx']}},
]

/**
 * A start is a chain: only code that has come and runs can ask for more, and meanwhile the line has nothing to do. The files of that chain
 * are therefore cut in two, and the first part, which is there before the second, has what follows travel. Nothing relies on it: whoever
 * needs a file asks for it as ever. `addressesOf` tells the files that an import of a module fetches.
 */
export function inTurn<File extends CodeFile>(files: File[], addressesOf: (module: string, files: File[]) => string[]): File[] {
  for (const {file: name, by, modules, otherwise = []} of FOLLOWERS) {
    const whole = files.find(({filename}) => filename.includes(`/${name}-`))
    if (!whole) continue
    const addresses = (list: string[]) => [...new Set(list.flatMap(module => addressesOf(module, files)))]
    const following = Object.fromEntries(Object.entries(modules).map(([value, list]) => [value, addresses(list)]))
    const ask = `(${fetchAhead.toString()})((${JSON.stringify(following)})[${by}]??${JSON.stringify(addresses(otherwise))});`
    files = cut(whole, ask, files)
  }
  return files
}

/** Runs in the browser. */
function fetchAhead(addresses: string[]) {
  for (const href of addresses) document.head.append(Object.assign(document.createElement('link'), {rel: 'preload', as: 'script', href}))
}

function cut<File extends CodeFile>(whole: File, ask: string, files: File[]): File[] {
  const {source, filename, metadata} = whole
  const middle = source.indexOf('\n__d(', source.length * FIRST_PART)
  // Files that are fetched on demand end with a line that tells that they are complete.
  const complete = source.split('\n').findLast(line => line.includes('__expo_chunk_completion__')) ?? ''
  const first = {
    ...whole,
    filename: filename.replace(/-(?=[^-]+$)/, '-first-'),
    source: [source.slice(0, middle), complete, ask].join('\n'),
    metadata: {...metadata, entryChunks: undefined},
  }
  const rest = {...whole, source: source.slice(middle), metadata: {...metadata, requires: [...(metadata.requires ?? []), first.filename]}}
  return files
    .flatMap(file => (file === whole ? [first, rest] : file))
    .map(file => ({...file, source: file.source.replaceAll(`"/${filename}"`, `"/${first.filename}","/${filename}"`)}))
}
