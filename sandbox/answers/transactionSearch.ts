/*
 * Finds past transactions like those asked for, starting close by and widening step by step.
 * transactionsAround walks the levels that levelsOf lists, from building to district, keeps the
 * level with the most rows and stops once a market's threshold is met. recentTransactions then
 * narrows rows by time, choosing the shortest period that holds enough. The level that was used is
 * returned, and a later query can send it back to start from there.
 */
import {placesOf} from '../data/places.ts'
import {projectsOf} from '../data/projects.ts'
import {inLocale} from '../data/texts.ts'
import type {PlacedProject} from '../data/types.ts'
import type {Call} from '../http/answers.ts'
import {type Checked, flag, list, number, oneOf, optional, text, wholeNumber} from '../http/checks.ts'
import {type Transaction, transactionsOf} from './transactions.ts'

/**
 * What both queries have in common. Everything is optional, so a search must cope with any of
 * these missing.
 */
const place = {
  propertyTypeGroup: optional(text),
  propertyIdZorva: optional(text),
  streetName: optional(text),
  districtCode: optional(text),
  city: optional(text),
  projectName: optional(text),
  hdbEstateName: optional(text),
  areaName: optional(text),
  transactionType: optional(oneOf('sales', 'rental')),
  minSize: optional(number),
  maxSize: optional(number),
  bedrooms: optional(list(oneOf('-1', '1', '2', '3', '4', '5+'))),
  flatTypeName: optional(list(text)),
  lastUsedLocationLevel: optional(text),
}

/** How the list of sales is asked for, and the figures about them. */
export const queries = {
  list: {
    ...place,
    propertyType: optional(text),
    stateName: optional(text),
    hdbFlatType: optional(list(text)),
    /** Whether to look further away when there is nothing in the place itself. */
    withFallback: optional(flag),
  },
  figures: {...place, minTransactionCount: wholeNumber},
}

type Query = Partial<Checked<typeof queries.list>>

/** A level with fewer has little to say. The app leaves Malaysia's five newest sales to another site. */
const enough = {sg: 2, my: 9, th: 2}
/**
 * Applied to each level after sorting, so the oldest rows are the ones dropped.
 */
const MOST = 60

/** From the building itself to the whole district. */
function levelsOf(asked: Query, {market, answering}: Call): [name: string, isInside: (project: PlacedProject) => boolean][] {
  // Building and street names are compared in the reader's language, so the query has to use the
  // same one. Estates are compared in English.
  const named = (project: PlacedProject, name: 'name' | 'street') => inLocale(project[name], answering.locale)
  const areaOf = ({area}: PlacedProject) => area && inLocale(placesOf[market].area(area)!.name, answering.locale)
  const estateOf = ({estate}: PlacedProject) => placesOf[market].estates.find(({code}) => code === estate)?.name
  // The order is the order of widening, and the names are what lastUsedLocationLevel holds. Estate
  // and area first check that something was asked: two missing values would be equal and let in
  // projects that have neither.
  return [
    ['propertyIdZorva', ({legacyId}) => String(legacyId) === asked.propertyIdZorva],
    ['projectName', project => named(project, 'name') === asked.projectName],
    ['streetName', project => named(project, 'street') === asked.streetName],
    ['hdbEstateName', project => Boolean(asked.hdbEstateName) && estateOf(project)?.en === asked.hdbEstateName],
    ['projectName_area', project => Boolean(asked.areaName) && areaOf(project) === asked.areaName],
    [market === 'my' ? 'city' : 'districtCode', ({district}) => district === asked.districtCode],
  ]
}

function fits({minSize = 0, maxSize = Infinity, bedrooms, hdbFlatType, flatTypeName, transactionType}: Query) {
  // If both are given, hdbFlatType wins and flatTypeName is ignored.
  const flatTypes = hdbFlatType ?? flatTypeName ?? []
  // A studio with 0 bedrooms counts as 1, and 5 or more share one label.
  const rooms = ({bedrooms: count}: Transaction) => (count === null ? '' : count >= 5 ? '5+' : String(count || 1))
  // Houses are sold by their land.
  const land = ({landAreaSqft}: Transaction) => (transactionType === 'rental' ? undefined : (landAreaSqft ?? undefined))
  // A row known by a range passes if the range overlaps what is asked: 900 to 1000 fits a minimum
  // of 950 by its upper end and a maximum of 920 by its lower. A row without an area counts as 0.
  return (row: Transaction) =>
    (!bedrooms?.length || (bedrooms as string[]).includes(rooms(row))) &&
    (!flatTypes.length || flatTypes.includes(row.flatTypeName ?? '')) &&
    (land(row) ?? row.areaSqft ?? row.areaSqftMax ?? 0) >= minSize &&
    (land(row) ?? row.areaSqft ?? row.areaSqftMin ?? 0) <= maxSize
}

/** What was paid for homes like those that are asked for, from no further away than need be. */
export function transactionsAround(call: Call, asked: Query) {
  const {market, answering} = call
  const intent = asked.transactionType === 'rental' ? 'RENT' : 'SALE'
  const alike = projectsOf[market].filter(({group}) => !asked.propertyTypeGroup || group === asked.propertyTypeGroup)
  const levels = levelsOf(asked, call)
  // An unknown or missing level gives -1, which is raised to 0, so the search starts at the
  // building.
  const start = Math.max(
    0,
    levels.findIndex(([name]) => name === asked.lastUsedLocationLevel),
  )
  let best = {lastUsedLocationLevel: levels[start][0], transactions: [] as Transaction[]}
  // Only an explicit false keeps to the first level; leaving withFallback out allows widening.
  for (const [lastUsedLocationLevel, isInside] of levels.slice(start, asked.withFallback === false ? start + 1 : undefined)) {
    const transactions = alike
      .filter(isInside)
      .flatMap(project => transactionsOf(project, intent, answering.now))
      .filter(fits(asked))
      .toSorted((a, b) => ((a.contractDate ?? '') < (b.contractDate ?? '') ? 1 : -1))
      .slice(0, MOST)
    // A wider level has to find more, so on a tie the nearer one stays. In Malaysia, levels with
    // 4, 4, 7 and 12 rows move from the first to the third and end at the fourth, past the 9
    // needed.
    if (transactions.length > best.transactions.length) best = {lastUsedLocationLevel, transactions}
    if (best.transactions.length >= enough[market]) break
  }
  // May hold fewer rows than the threshold, or none, if no level had enough.
  return best
}

/**
 * In months, shortest first. The loop below takes the first period that suffices, so this order
 * must be kept.
 */
const periods = {LAST_6_MONTH: 6, LAST_1_YEAR: 12, LAST_2_YEAR: 24}

/** Those of the shortest time that has enough of them. */
export function recentTransactions(rows: Transaction[], least: number, now: Date) {
  for (const [lastUsedDuration, months] of Object.entries(periods)) {
    // A month is 30.4 days, so half a year is 182.4. Dates in ISO form sort as text, which makes
    // the comparison below work; the day of the cut-off itself falls out.
    const since = new Date(now.getTime() - months * 30.4 * 86400000).toISOString()
    const recent = rows.filter(({contractDate}) => contractDate && contractDate >= since)
    if (recent.length >= least) return {lastUsedDuration, rows: recent}
  }
  // Too few even in two years: the longest period is named, but the rows are withheld.
  return {lastUsedDuration: 'LAST_2_YEAR', rows: []}
}
