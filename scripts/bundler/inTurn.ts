import type {CodeFile} from './joinFiles'

/**
 * The share of a file that comes first: on a slow line the rest of it arrives while a request is on its way. That of an app comes while the
 * index is run, and is heard of late.
 */
const FIRST_PART = {index: 0.38, app: 0.2}

/** What each app starts with, and the code of the pages that people begin at or have a reload open again. */
const STARTS = {
  ZorvaniApp: {
    app: 'apps/zv/src/root/ZorvaniApp.tsx',
    pages: {
      '': ['apps/zv/src/root/stacks/SearchOptionsStackNavigator.tsx', 'apps/zv/src/screens/search/options/SearchOptionsScreen.tsx'],
      'routes/SEARCH-RESULT-HOME-STACK': [
        'apps/zv/src/root/stacks/SearchResultStackNavigator.tsx',
        'apps/zv/src/screens/search/results/SearchResultScreen.tsx',
      ],
    },
  },
  KelmoraApp: {
    app: 'apps/kvt/src/root/KelmoraApp.tsx',
    pages: {'': ['apps/kvt/src/screens/search/SearchScreen.tsx'], SearchResults: ['apps/kvt/src/screens/results/SearchResultsScreen.tsx']},
  },
}

interface Start {
  app: string[]
  pages: Record<string, string[]>
}

/**
 * A start is a chain: only code that has come and runs can ask for more, and meanwhile the line has nothing to do. The files of that chain
 * are therefore cut in two, and once the first part is there, before the second, what follows travels. Nothing relies on it: whoever needs
 * a file asks for it as ever. `addressesOf` tells the files that an import of a module fetches.
 */
export function inTurn<File extends CodeFile>(files: File[], addressesOf: (module: string, files: File[]) => string[]): File[] {
  for (const name of Object.keys(STARTS)) files = cut(name, files)
  const addresses = (modules: string[]) => [...new Set(modules.flatMap(module => addressesOf(module, files)))]
  const starts = Object.values(STARTS).map(({app, pages}) => ({
    app: addresses([app]).toSorted((a, b) => Number(isFirstPart(b)) - Number(isFirstPart(a))),
    pages: Object.fromEntries(Object.entries(pages).map(([page, modules]) => [page, addresses(modules)])),
  }))
  return cut('index', files, `(${fetchInTurn.toString()})(...${JSON.stringify(starts)});`)
}

/** Runs in the browser. */
function fetchInTurn(zorvani: Start, kelmora: Start) {
  const fetchAhead = (addresses: string[] = []) =>
    addresses.map(href => {
      const link = Object.assign(document.createElement('link'), {rel: 'preload', as: 'script', href})
      document.head.append(link)
      return link
    })
  const {__BUILD__: build} = globalThis as {__BUILD__?: {BUILD_PROFILE: string}}
  const {app, pages} = build?.BUILD_PROFILE === 'kvt' ? kelmora : zorvani
  const page: string = history.state?.pages?.at(-1)?.name ?? location.search + location.hash
  const [first] = fetchAhead(app)
  // From the start page people go on later. Any other one is what they wait for.
  if (page) fetchAhead(pages[page])
  else if (first) first.onload = () => fetchAhead(pages[page])
}

const isFirstPart = (address: string) => address.includes('-first-')

function cut<File extends CodeFile>(name: string, files: File[], ask = ''): File[] {
  const whole = files.find(file => file.filename.includes(`/${name}-`))
  if (!whole) return files
  const {source, filename, metadata} = whole
  const middle = source.indexOf('\n__d(', source.length * (name === 'index' ? FIRST_PART.index : FIRST_PART.app))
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
