/*
 * Makes up a register of past sales and rentals for a project. transactionsOf decides how many
 * there were, has makeHome build a home for each, and lets register turn it into a row with an
 * earlier date and price. Results are kept in a module-wide map by project, intent and day, so
 * repeated questions on one day get the very same array. The random numbers are seeded by project
 * name and intent and drawn in a fixed order; another order of draws would change the data.
 */
import {tenure} from '../../core/market-data/filterValues.ts'
import {flatTypeNames} from '../../core/market-data/flatTypes.ts'
import {makeHome} from '../data/homes.ts'
import {placesOf} from '../data/places.ts'
import {propertyTypesOf} from '../data/projects.ts'
import {Random} from '../data/random.ts'
import type {Listing, PlacedProject} from '../data/types.ts'

type Intent = Listing['intent']

/** So far back the registers go. */
const YEARS = 9
const DAY = 86400000

/** What prices have gained a year. */
const growth = {sg: 0.043, my: 0.018, th: 0.03}

const hundredths = (value: number) => Math.round(value * 100) / 100

/** A few buildings change hands all the time, and in some nobody ever moves. */
function countOf({units, group, isRemote, type}: PlacedProject, random: Random) {
  if (type.endsWith('LAND')) return random.whole(0, 7)
  // Group H has a fixed 18. Otherwise it is one for every 12 units, up to 45: 240 units give 20
  // and 600 give 45. Nine stands in when the units aren't known.
  const usual = group === 'H' ? 18 : units ? Math.min(45, Math.round(units / 12)) : 9
  return random.pick(isRemote ? [0, 0, 2, 6] : [usual, usual, usual, Math.round(usual / 2), 3, 0])
}

/**
 * Callers share the arrays in here, so they must copy before sorting or changing them. Nothing in
 * this code removes old days.
 */
const made = new Map<string, Transaction[]>()

/**
 * Taken from what register returns, so a changed field there changes the type for all who read
 * transactions.
 */
export type Transaction = ReturnType<typeof register>

/** What was paid in a building, newest first: for homes like those that are on offer there now. */
export function transactionsOf(project: PlacedProject, intent: Intent, now: Date): Transaction[] {
  const today = Math.floor(now.getTime() / DAY)
  const key = `${project.id} ${intent} ${today}`
  const known = made.get(key)
  if (known) return known
  // The day isn't part of the seed, so a new day draws the same numbers and the dates move along
  // with it.
  const random = new Random(`transactions ${project.name.en} ${intent}`)
  // Nobody has moved out of what isn't built.
  const age = Math.min(YEARS, now.getFullYear() - project.completed - 1)
  // A building completed last year or later has an age of 0 or less and gets no transactions.
  const count = age > 0 ? countOf(project, random) : 0
  const found = Array.from({length: count}, (_, index) => {
    // Each project has a hundred ids to itself, enough for the at most 45 made here: project 42
    // with index 3 gives 1004203.
    const home = makeHome(project.market, 1e6 + (project.id % 10000) * 100 + index, project, intent)
    // The power crowds transactions towards the present: a draw of 0.5 over 9 years gives about
    // 1084 days instead of 1643. The 9 added days keep the latest from being today.
    return register(home, Math.round(random.next() ** 1.6 * age * 365) + 9, random.between(0.93, 1), today)
  }).toSorted((a, b) => (a.contractDate! < b.contractDate! ? 1 : -1))
  // Old papers get lost.
  if (project.id % 12 === 5 && found.length > 8) found.push({...found.pop()!, contractDate: null})
  made.set(key, found)
  return found
}

/** Homes of Singapore that aren't public flats are only told of roughly when they are let. */
function register(home: Listing, daysAgo: number, share: number, today: number) {
  const {project, market, intent, floorArea = 0, landArea = 0, bedrooms, floor} = home
  const isSale = intent === 'SALE'
  // Sales are rounded to thousands and rents to fifties; one step is also the least a price can
  // be.
  const step = isSale ? 1000 : 50
  // Takes today's price back in time: 1,000,000 in Singapore a year ago, with a share of 1, is
  // 958,773 and becomes 959,000.
  const transactedPrice = Math.max(step, Math.round((home.price * share * (1 + growth[market]) ** (-daysAgo / 365)) / step) * step)
  // Houses are sold by their land.
  const area = isSale && landArea ? landArea : floorArea || landArea
  const isRough = market === 'sg' && !isSale && project.group !== 'H'
  // An area of 1234 is told as 1200 to 1300. The larger area gives the lower price per area, so a
  // rent of 4000 has a psfMin of 3.08 and a psfMax of 3.33.
  const [areaSqftMin, areaSqftMax] = isRough ? [Math.floor(area / 100) * 100, Math.floor(area / 100) * 100 + 100] : [null, null]
  const places = placesOf[market]
  const place = (project.area && places.area(project.area)) || places.district(project.district)
  const type = propertyTypesOf[market].find(({code}) => code === project.group)?.types.find(({code}) => code === project.type)
  const years = {L30: 30, L99: 99, L103: 103, L999: 999}[project.tenure]
  // contractDate is widened to allow null because transactionsOf blanks it in some rows. The lease
  // is taken to start four years before completion, and tenures without a number of years leave it
  // null.
  return {
    contractDate: new Date((today - daysAgo) * DAY).toISOString().slice(0, 10) as string | null,
    transactedPrice,
    psf: isRough ? null : hundredths(transactedPrice / area),
    psfMin: areaSqftMax && hundredths(transactedPrice / areaSqftMax),
    psfMax: areaSqftMin && hundredths(transactedPrice / areaSqftMin),
    areaSqft: isRough ? null : market === 'my' ? floorArea || null : area,
    areaSqftMin,
    areaSqftMax,
    landAreaSqft: landArea || null,
    bedrooms: market === 'my' && !isSale ? null : (bedrooms ?? null),
    floor: floor === undefined ? null : String(floor).padStart(3, '0'),
    propertyType: type?.name.en ?? null,
    flatTypeName: project.group === 'H' ? flatTypeName(project.type) : null,
    projectName: project.group === 'H' ? null : project.name.en,
    address: addressOf(home),
    streetName: project.street.en,
    city: place.name.en,
    state: places.regionOfDistrict(project.district).name.en,
    completionYear: project.completed || null,
    tenureType: tenure[market].find(({code}) => code === project.tenure)?.name.en ?? null,
    tenureYears: years ?? null,
    tenureStartYear: years ? (project.completed || 1998) - 4 : null,
    tenureUntilDate: null,
  }
}

const flatTypeName = (code: string) =>
  code === 'MG' ? 'Multi-Generation' : /^E|^TE/.test(code) ? 'Executive' : `${flatTypeNames[code]?.charAt(0) ?? 4} Room`

/** Registers write in capitals. */
function addressOf({project, market, floor, unit, id}: Listing) {
  const street = project.street.en
  const number = 1 + (id % 88)
  const door = String(floor ?? 0).padStart(2, '0')
  // A home in Malaysia without a floor is a house and gets a number; one with a floor gets its
  // unit, floor and a last figure from the id.
  if (market === 'my') return `${floor ? `${unit}-${door}-${1 + (id % 12)}` : `NO ${number}`}, ${street}`.toUpperCase()
  if (project.group === 'H') return `${project.name.en}`.toUpperCase()
  return `${number} ${street}${floor ? ` #${door}-${unit}` : ''}`.toUpperCase()
}
