import {createHash} from 'node:crypto'

/** What one more request costs on a slow line: characters of code that could have travelled meanwhile. */
const REQUEST = 40_000
/** The share of the people at one place of the app who go on to a place whose code is asked for there. */
const GO_ON = 0.03
/**
 * Those who open the app and come to its main screens: nobody is to wait there for what comes later. Both apps' screens are named by the
 * files that their tables import: a screen that isn't found here counts for next to nothing, and others' code is joined to its own.
 */
const MAIN_ROAD: [screen: RegExp, share: number][] = [
  [/\/Search(OptionsStackNavigator|OptionsScreen|Screen)\.tsx$/, 0.5],
  [/\/SearchResult(StackNavigator|Screen|sScreen)\.tsx$/, 0.3],
  [/\/(ListingDetailsStackNavigator|UnifiedLdp|(Search)?FilterScreen)\.tsx$|\/feature\/ldp\/index\.ts$/, 0.1],
  [/\/(MapSearch|More|MyActivities|Saved|Me|SharedAgent|ProjectProfile|PropertyDetails)Screen\.tsx$|\/feature\/agents\/index\.ts$/, 0.02],
]

/** A file of code as the bundler made it. */
export interface CodeFile {
  filename: string
  source: string
  metadata: {
    isAsync?: boolean
    modulePaths?: string[]
    /** Files that have to be there first. */
    requires?: string[]
    /** Lists of addresses that the file's modules ask for, by module and imported module. */
    paths?: Record<string, Record<string, string[]>>
    /** Found only in the app's first file: which files each module needs that is imported on demand. */
    entryChunks?: Record<string, string[]>
  }
}

interface Group {
  members: CodeFile[]
  length: number
  neededBy: Set<Way>
}

/** Code that is asked for in one go, and what its users give for a request less and lose by a character more. */
interface Way {
  files: string[]
  request: number
  character: number
}

/**
 * The bundler makes a file of every few modules that are needed by the same screens, so that nobody loads what he doesn't need. Each file
 * is a trip, though: this joins them as long as the trips saved are worth more than the code that travels in vain.
 */
export function joinFiles<File extends CodeFile>(files: File[], importedOnDemand: (module: string) => string[]): File[] {
  const first = files.find(file => file.metadata.entryChunks)
  if (!first) return files
  const ways = waysFrom(first, files, importedOnDemand)
  const groupOf = (file: File): Group => ({
    members: [file],
    length: file.source.length,
    neededBy: new Set(ways.filter(way => way.files.includes(file.filename))),
  })
  const late = files.filter(file => file.metadata.isAsync)
  const early = files.filter(file => !file.metadata.isAsync)
  return written([...early.map(groupOf), ...joined(late.map(groupOf))]) as File[]
}

/** Every import on demand as people come to it, from the first file on. */
function waysFrom(first: CodeFile, files: CodeFile[], importedOnDemand: (module: string) => string[]): Way[] {
  const filesFor = first.metadata.entryChunks!
  const askedForIn = new Map(files.map(file => [file.filename, file.metadata.modulePaths?.flatMap(importedOnDemand) ?? []]))
  const places = new Map([['', {there: [first.filename], files: [] as string[], share: 1}]])
  // Places that are found on the way are visited as well.
  for (const {there, share} of places.values()) {
    for (const next of there.flatMap(name => askedForIn.get(name)!)) {
      if (places.has(next)) continue
      const files = filesFor[next].filter(name => !there.includes(name))
      const onMainRoad = MAIN_ROAD.find(([screen]) => screen.test(next))
      places.set(next, {there: filesFor[next], files, share: onMainRoad?.[1] ?? share * GO_ON})
    }
  }
  // What the first file asks for is an app's start, which carries nothing in vain.
  return [...places.values()].map(({files, share}) => ({
    files,
    request: share * REQUEST,
    character: share === GO_ON ? Infinity : share,
  }))
}

function joined(groups: Group[]): Group[] {
  const pairOf = (a: Group, b: Group) => ({a, b, gain: gainOf(a, b)})
  let pairs = groups.flatMap((a, index) => groups.slice(index + 1).map(b => pairOf(a, b))).filter(({gain}) => gain > 0)
  while (pairs.length > 0) {
    const {a, b} = pairs.reduce((best, pair) => (pair.gain > best.gain ? pair : best))
    const both = {members: [...a.members, ...b.members], length: a.length + b.length, neededBy: a.neededBy.union(b.neededBy)}
    groups = groups.filter(group => group !== a && group !== b)
    pairs = pairs.filter(pair => ![pair.a, pair.b].some(group => group === a || group === b))
    pairs.push(...groups.map(group => pairOf(group, both)).filter(({gain}) => gain > 0))
    groups.push(both)
  }
  return groups
}

/** Whoever needs both saves a request. Whoever needs one loads the other in vain. */
function gainOf(a: Group, b: Group): number {
  let gain = 0
  for (const way of a.neededBy) gain += b.neededBy.has(way) ? way.request : -way.character * b.length
  for (const way of b.neededBy) if (!a.neededBy.has(way)) gain -= way.character * a.length
  return gain
}

const nameIn = (address: string) => address.slice(address.lastIndexOf('/') + 1)

function written(groups: Group[]): CodeFile[] {
  const groupWith = new Map(groups.flatMap(group => group.members.map(({filename}) => [nameIn(filename), group])))
  const listsIn = ({members}: Group) =>
    members.flatMap(({metadata}) => Object.values(metadata.paths ?? {}).flatMap(Object.values)) as string[][]

  // Browsers keep a file for as long as its name stays, so the name has to tell of all files that it leads to.
  const names = new Map<Group, string>()
  for (const group of groups) {
    const reached = new Set([group])
    for (const each of reached) for (const address of listsIn(each).flat()) reached.add(groupWith.get(nameIn(address))!)
    const hash = createHash('md5').update(JSON.stringify([...reached].map(({members}) => members.map(({source}) => source))))
    const longest = group.members.reduce((best, member) => (member.source.length > best.source.length ? member : best))
    // Short, since the first screen's code brings the names of all files, and nothing makes them smaller.
    names.set(group, longest.filename.replace(/(-[0-9a-f]{16,32})+(?=\.js$)/, `-${hash.digest('hex').slice(0, 12)}`))
  }
  const renamed = (address: string) => address.replace(/[^/]+$/, name => nameIn(names.get(groupWith.get(name)!)!))
  const allRenamed = (addresses: string[]) => [...new Set(addresses.map(renamed))]

  return groups.map(group => {
    const [first] = group.members
    let source = group.members.map(member => member.source).join('\n')
    for (const list of listsIn(group)) source = source.replaceAll(JSON.stringify(list), () => JSON.stringify(allRenamed(list)))
    const requires = first.metadata.requires && allRenamed(first.metadata.requires)
    return {...first, filename: names.get(group)!, source, metadata: {...first.metadata, requires}}
  })
}
