/*
 * Answers what homes were sold for: a paged search, a snapshot of figures and a search for places
 * by name. The first two go through `salesIn`, which turns a location id into a place, checks the
 * filters, picks the projects that fit and then filters their sales. The search lists these sales
 * one by one for a building and rolls them up by project for anything larger, while `snapshotOf`
 * passes them on to the statistics. The tables of projects and places are built once, when the
 * module loads; sales are asked for anew on each call.
 */
import {type Transaction, transactionsOf} from '../answers/transactions.ts'
import {isOfType, propertyTypesOf, projectsOf} from '../data/projects.ts'
import type {PlacedProject} from '../data/types.ts'
import {ServiceRefusal} from './Asker.ts'
import {known} from './known.ts'
import {type NamedPlace, placeOfProject, places as placesOnOffer} from './places.ts'
import {median, monthly, type Sale, spread, yearsAgo} from './saleFigures.ts'
import type {Topic} from './Topic.ts'
import {unoffered} from './unoffered.ts'

/**
 * The whole country. It has no entry among the places, so `salesIn` lets it through by name and
 * then leaves out the test for place.
 */
const ROOT = 'ctr_23684'
/**
 * Used both for the default start in `salesIn` and for the window told to the client, so that the
 * two agree.
 */
const WINDOW_YEARS = 3

const categories = ['RESIDENTIAL', 'COMMERCIAL', 'INDUSTRIAL', 'LAND', 'AGRICULTURE'] as const
const kinds = ['STATE', 'CITY', 'TOWNSHIP', 'PROPERTY_NAME'] as const
const tenures = ['FREEHOLD', 'LEASEHOLD'] as const

/** What isn't asked for may be null, or left out. */
interface Config {
  tenure?: string | null
  floors?: string | null
  minPrice?: number | null
  maxPrice?: number | null
  minBuiltUpSize?: number | null
  maxBuiltUpSize?: number | null
  minLandArea?: number | null
  maxLandArea?: number | null
  minBedrooms?: number | null
  maxBedrooms?: number | null
  propertyCategoryType?: string | null
  buildingTypeGroupSlug?: string | null
}

interface Asked {
  locationId: string
  propertyConfig: Config
  sortBy?: string | null
  page?: number | null
  pageSize?: number | null
}

interface PlacesAsked {
  keyword?: string | null
  pageSize?: number | null
  sort?: string | null
  locationTypes?: string[] | null
  transactionPropertyCategoryType?: string | null
}

/**
 * Buildings with nothing on offer have past sales too, so they are added here and to the places
 * below.
 */
const projects = [...projectsOf.my, ...unoffered]
const projectsById = new Map(projects.map(project => [String(project.id), project]))

const places = [...placesOnOffer, ...unoffered.map(placeOfProject)]
/**
 * Keyed by `nanoId` alone, unlike the map of the same name in `places.ts`, which takes either id.
 * Callers have to pass the form with `loc_` in front.
 */
const placesById = new Map(places.map(place => [place.nanoId, place]))

/** Towers are known by their names. Houses stand in townships, which have streets. */
function kindOf({placeId, names}: NamedPlace): (typeof kinds)[number] {
  // Buildings have to be recognised first: they carry a `level2` name as well and would otherwise
  // pass for a city.
  const project = projectsById.get(placeId)
  if (project) return project.group === 'N' ? 'PROPERTY_NAME' : 'TOWNSHIP'
  return names.level2 ? 'CITY' : 'STATE'
}

/**
 * The most precise name wins. The assertion holds because every place is built with at least a
 * `level1`.
 */
const ownName = ({names}: NamedPlace) => (names.level50 ?? names.level3 ?? names.level2 ?? names.level1)!

/** The place's level, as the names of places are numbered. */
export const levelOf = ({names}: NamedPlace) => (names.level50 ? 50 : names.level3 ? 3 : names.level2 ? 2 : 1)

const nameOf = (text: string) => ({displayName: {enGB: text}, slugifiedName: {enGB: slugOf(text)}, newLaunchName: {enGB: null}})
/**
 * Each run of other characters becomes one hyphen, so "George Town" gives "george-town". This has
 * to stand above `world`, which calls `nameOf`, and through it this function, while the module
 * loads.
 */
const slugOf = (text: string) => text.toLowerCase().replaceAll(/[^a-z0-9]+/g, '-')

const world = [
  {id: 'con_3', locationType: 'CONTINENT', associationType: 'PARENT', name: nameOf('Asia')},
  {id: ROOT, locationType: 'COUNTRY', associationType: 'PARENT', name: nameOf('Malaysia')},
]

/** All that a place lies in, from the largest. */
export function placesAround({parentNanoId}: NamedPlace): NamedPlace[] {
  // Climbs from parent to parent and puts each one behind its own surroundings, so a building in
  // an area yields state, district, area. A state has no parent, which ends the climb.
  const parent = placesById.get(parentNanoId ?? '')
  return parent ? [...placesAround(parent), parent] : []
}

export const locationOf = (place: NamedPlace) => ({
  id: place.nanoId,
  locationType: kindOf(place),
  name: nameOf(ownName(place)),
  associateLocations: [
    ...world,
    ...placesAround(place).map(around => ({
      id: around.nanoId,
      locationType: kindOf(around),
      associationType: 'PARENT',
      name: nameOf(ownName(around)),
    })),
  ],
})

/** What a typed name may mean, with the facts of a building. */
function suggestionOf(place: NamedPlace) {
  // Only buildings are found here. For a state, district or area `property` stays undefined.
  const project = projectsById.get(place.placeId)
  return {
    ...locationOf(place),
    nanoId: place.nanoId,
    administrativeLevel: levelOf(place),
    property: project && {propertyType: {name: nameOf(typeName(project))}, tenure: {name: nameOf(tenureName(project))}},
  }
}

function categoryOf({group, type, commercial}: PlacedProject): (typeof categories)[number] {
  // The order matters: "ALAND" also ends in "LAND" and would be taken for ordinary land if it
  // weren't tested first. Land in the industrial group "I" counts as land, because its type is
  // looked at before its group.
  if (type === 'ALAND') return 'AGRICULTURE'
  if (type.endsWith('LAND')) return 'LAND'
  if (group === 'I') return 'INDUSTRIAL'
  return commercial ? 'COMMERCIAL' : 'RESIDENTIAL'
}

/**
 * A bound of null or 0 counts as not set. With neither bound set everything passes, even an
 * unknown value; with one set, an unknown value fails. So 700 passes a minimum of 500 without a
 * maximum, and null doesn't.
 */
const within = (value: number | null, min?: number | null, max?: number | null) =>
  (!min && !max) || (value !== null && value >= (min || 0) && value <= (max || Infinity))

/** Of a house or a shop; nobody owns all floors of a tower. */
const floorsOf = ({group, type, floors}: PlacedProject) => (group === 'N' || type.endsWith('LAND') ? null : Math.min(4, floors))

const holdsFloors = (project: PlacedProject, asked: string) => {
  const floors = floorsOf(project)
  // "3" means three or more, while "1" and "2" are exact. Towers and land have no number of floors
  // and never match once floors are asked for.
  return floors !== null && (asked === '3' ? floors >= 3 : floors === Number(asked))
}

/** A farm has the land of many gardens. */
const GARDENS = 60

/**
 * Price and land are multiplied alike, so the price per square foot of land stays the same: 40,000
 * for 1,000 sq ft becomes 2,400,000 for 60,000. It happens before `salesIn` applies its limits,
 * which therefore see the larger figures.
 */
const registered = (project: PlacedProject, now: Date): Transaction[] =>
  transactionsOf(project, 'SALE', now).map(paid =>
    project.type === 'ALAND'
      ? {...paid, transactedPrice: paid.transactedPrice * GARDENS, landAreaSqft: (paid.landAreaSqft ?? 0) * GARDENS}
      : paid,
  )

const isOfGroup = (project: PlacedProject, slug: string) => project.group === slug || isOfType(project, slug)

export function salesIn({locationId, propertyConfig: asked}: Asked, now: Date, from = yearsAgo(now, WINDOW_YEARS)): Sale[] {
  const place = placesById.get(locationId)
  if (!place && locationId !== ROOT) throw new ServiceRefusal(404, `Location ${locationId} not found`)
  const category = known(categories, asked.propertyCategoryType, 'propertyCategoryType') ?? 'RESIDENTIAL'
  const tenure = known(tenures, asked.tenure, 'tenure')
  const floors = known(['1', '2', '3'], asked.floors, 'floors')
  const slug = asked.buildingTypeGroupSlug
  // Tells a slug that no project answers to, which is refused, from one that is valid but has no
  // sales here, which gives an empty list.
  if (slug && !projects.some(project => isOfGroup(project, slug))) throw new ServiceRefusal(400, `There is no type of building "${slug}"`)
  // What depends on the project alone is settled first, so that sales are drawn up only for
  // projects that fit.
  const fits = (project: PlacedProject) =>
    (!place || place.holds(project)) &&
    categoryOf(project) === category &&
    (!slug || isOfGroup(project, slug)) &&
    (!floors || holdsFloors(project, floors)) &&
    (!tenure || tenureName(project) === tenure)
  // Dates in ISO form compare correctly as text. A sale without a contract date is dropped here,
  // and later code relies on that where it asserts that the date exists.
  return projects.filter(fits).flatMap(project =>
    registered(project, now)
      .filter(
        ({contractDate, transactedPrice, areaSqft, landAreaSqft, bedrooms}) =>
          (contractDate ?? '') >= from &&
          within(transactedPrice, asked.minPrice, asked.maxPrice) &&
          within(areaSqft, asked.minBuiltUpSize, asked.maxBuiltUpSize) &&
          within(landAreaSqft, asked.minLandArea, asked.maxLandArea) &&
          within(bedrooms, asked.minBedrooms, asked.maxBedrooms),
      )
      .map(paid => ({project, paid})),
  )
}

export const typeName = ({group, type}: PlacedProject) =>
  propertyTypesOf.my.find(({code}) => code === group)?.types.find(({code}) => code === type)?.name.en ?? 'Home'
const tenureName = ({tenure}: PlacedProject): (typeof tenures)[number] => (tenure === 'F' ? 'FREEHOLD' : 'LEASEHOLD')

function rolledUp(sales: Sale[]) {
  // Grouped by the project object itself, which works because all sales of a project carry the
  // same one from `projects`.
  const byProject = Map.groupBy(sales, ({project}) => project)
  return [...byProject].map(([project, sold]) => ({
    __typename: 'RollUpTransactionItem',
    tenures: [tenureName(project)],
    buildingTypes: project.type === 'ALAND' ? [] : [typeName(project)],
    agricultureTypes: project.type === 'ALAND' ? ['N/A'] : [],
    medianPrice: median(sold.map(({paid}) => paid.transactedPrice)),
    medianPricePerSqft: median(sold.map(({paid}) => paid.psf ?? 0)),
    transactionCount: sold.length,
    location: locationOf(placeOfProject(project)),
  }))
}

/**
 * A sale without a built-up area is a bare plot, and its land goes out as `lotSizeSqft`; with one
 * it goes out as `landAreaSqft`. A house of 1,400 sq ft on 1,650 sq ft of land thus has a
 * `landAreaSqft` of 1,650 and no lot size. `__typename` tells GraphQL which member of the union
 * `SoldRow` a row is.
 */
const single = ({project, paid}: Sale) => ({
  __typename: 'TransactionSearchDetail',
  location: locationOf(placeOfProject(project)),
  // Some registers tell the time, too.
  saleDate: project.id % 2 ? paid.contractDate : `${paid.contractDate}T04:00:00.000Z`,
  area: paid.city,
  landAreaSqft: paid.areaSqft ? paid.landAreaSqft : null,
  lotSizeSqft: paid.areaSqft ? null : paid.landAreaSqft,
  price: paid.transactedPrice,
  pricePerSqft: paid.psf,
  bedrooms: paid.bedrooms,
  buildingType: typeName(project),
  buildingSubType: paid.areaSqft && paid.landAreaSqft ? 'Intermediate' : null,
  builtUpSqft: paid.areaSqft,
  floors: floorsOf(project),
  street: paid.streetName,
  tenure: tenureName(project),
  propertyCategoryType: categoryOf(project),
  agricultureType: project.type === 'ALAND' ? 'N/A' : null,
})

type RolledUp = ReturnType<typeof rolledUp>[number]

const orders = {
  'transaction-count': ({transactionCount}: RolledUp) => transactionCount,
  'median-price': ({medianPrice}: RolledUp) => medianPrice ?? 0,
  'median-psf': ({medianPricePerSqft}: RolledUp) => medianPricePerSqft ?? 0,
}
/**
 * Derived from the keys of `orders`, so a new way of sorting is accepted in both directions as
 * soon as it is added there.
 */
const orderNames = Object.keys(orders).flatMap(order => [`${order}-desc`, `${order}-asc`])

function sorted(items: RolledUp[], sortBy = 'transaction-count-desc') {
  // The greedy first group splits at the last hyphen: "median-price-asc" gives "median-price" and
  // "asc". The assertion relies on `sortBy` having been checked against `orderNames` beforehand.
  const [, order, direction] = /^(.+)-(asc|desc)$/.exec(sortBy)!
  const valueOf = orders[order as keyof typeof orders]
  return items.toSorted((a, b) => (direction === 'asc' ? 1 : -1) * (valueOf(a) - valueOf(b)))
}

const windowOf = (now: Date) => ({from: yearsAgo(now, WINDOW_YEARS), to: now.toISOString().slice(0, 10)})

/** What the sales of a place come to; nothing where there were none. */
export function snapshotOf(asked: Pick<Asked, 'locationId' | 'propertyConfig'>, now = new Date()) {
  const sold = salesIn(asked, now)
  // Undefined leaves the decision to the caller: `transactionSnapshot` refuses with 404, whereas
  // the recommendations put an empty object in its place.
  if (!sold.length) return undefined
  return {
    totalTransaction: sold.length,
    price: spread(sold, paid => paid.transactedPrice),
    pricePerSqft: spread(sold, paid => paid.psf ?? 0),
    transactionWindow: windowOf(now),
    trendingMedianPricePerSqft: monthly(sold, now),
  }
}

/** What homes really sold for, place by place. */
export const sales: Topic = {
  types: `
    type SoldTitle { displayName: Words }
    type SoldTitles { displayName: Words, slugifiedName: Words, newLaunchName: Words }

    type ProjectSurroundings { id: ID, locationType: String, associationType: String, name: SoldTitles }
    type SoldProject { id: ID, locationType: String, name: SoldTitles, associateLocations: [ProjectSurroundings] }
    type RollUpTransactionItem {
      agricultureTypes: [String], buildingTypes: [String], medianPrice: Float, medianPricePerSqft: Float, tenures: [String]
      transactionCount: Int, location: SoldProject
    }

    type SoldSurroundings { id: ID, locationType: String, associationType: String, name: SoldTitle }
    type SoldPlace { id: ID, locationType: String, associateLocations: [SoldSurroundings] }
    type TransactionSearchDetail {
      location: SoldPlace, saleDate: String, area: String, landAreaSqft: Float, lotSizeSqft: Float, price: Float, pricePerSqft: Float
      bedrooms: Int, buildingType: String, buildingSubType: String, builtUpSqft: Float, floors: Int, street: String, tenure: String
      propertyCategoryType: String, agricultureType: String
    }

    union SoldRow = RollUpTransactionItem | TransactionSearchDetail
    type SoldWindow { from: String, to: String }
    type SoldCounts { totalCount: Int, totalTransaction: Int, pageSize: Int }
    type SoldRows { items: [SoldRow], transactionWindow: SoldWindow, meta: SoldCounts }

    type SoldSpread { lower: Float, median: Float, n: Int, upper: Float, yoy: Float }
    type SoldMonth { medianPrice: Float, month: String, n: Int, values: [Float] }
    type SoldFigures {
      totalTransaction: Int, price: SoldSpread, pricePerSqft: SoldSpread, transactionWindow: SoldWindow
      trendingMedianPricePerSqft: [SoldMonth]
    }

    type NamedFact { name: SoldTitle }
    type SoldBuilding { propertyType: NamedFact, tenure: NamedFact }
    type PlaceMeant {
      id: ID, name: SoldTitle, locationType: String, associateLocations: [SoldSurroundings], administrativeLevel: Int, nanoId: String
      property: SoldBuilding
    }
    type PlacesMeant { items: [PlaceMeant] }

    input PropertyConfig {
      tenure: String, floors: String, minPrice: Float, maxPrice: Float, minBuiltUpSize: Float, maxBuiltUpSize: Float, minLandArea: Float
      maxLandArea: Float, minBedrooms: Int, maxBedrooms: Int, propertyCategoryType: String, buildingTypeGroupSlug: String
    }
    extend type Query {
      transactionSearch(locationId: String!, propertyConfig: PropertyConfig!, sortBy: String, page: Int, pageSize: Int): SoldRows
      transactionSnapshot(locationId: String!, propertyConfig: PropertyConfig!): SoldFigures
      ascLocationSearch(
        keyword: String, pageSize: Int, sort: String, transactionPropertyCategoryType: String, locationTypes: [String]
      ): PlacesMeant
    }
  `,
  answers: {
    transactionSearch(asked: Asked) {
      // Taken once, so that the sales and the window in the answer are measured from the same
      // moment.
      const now = new Date()
      const {locationId, page, pageSize} = asked
      const sortBy = known(orderNames, asked.sortBy, 'sortBy')
      const sold = salesIn(asked, now)
      if (!sold.length) throw new ServiceRefusal(404, 'Transactions not found')
      // A building shows its single sales, the latest first, and `sortBy` has no effect on them.
      // Larger places show one row per project.
      const items = placesById.get(locationId)?.names.level50
        ? sold.toSorted((a, b) => (a.paid.contractDate! < b.paid.contractDate! ? 1 : -1)).map(single)
        : sorted(rolledUp(sold), sortBy)
      const size = pageSize ?? 20
      const start = ((page ?? 1) - 1) * size
      // A negative start would make `slice` count from the end of the list. Page 3 of 20 starts at
      // row 40; a page beyond the last is no error and has no rows.
      if (start < 0) throw new ServiceRefusal(400, 'Pages are counted from 1')
      return {
        items: items.slice(start, start + size),
        transactionWindow: windowOf(now),
        meta: {totalCount: items.length, totalTransaction: sold.length, pageSize: size},
      }
    },
    transactionSnapshot(asked: Asked) {
      const snapshot = snapshotOf(asked)
      if (!snapshot) throw new ServiceRefusal(404, 'Transactions not found')
      return snapshot
    },
    ascLocationSearch({keyword, pageSize, sort, locationTypes, transactionPropertyCategoryType}: PlacesAsked) {
      known(['suggestionSort'], sort, 'sort')
      const category = known(categories, transactionPropertyCategoryType, 'transactionPropertyCategoryType')
      const asked = locationTypes?.map(type => known(kinds, type, 'locationTypes'))
      const typed = (keyword ?? '').toLowerCase().trim()
      const found = places.filter(place => (!asked || asked.includes(kindOf(place))) && ownName(place).toLowerCase().includes(typed))
      const ofCategory = projects.filter(project => !category || categoryOf(project) === category)
      const startsSo = (place: NamedPlace) => ownName(place).toLowerCase().startsWith(typed)
      // Names that begin with the typed text come before those that merely contain it. Within both
      // groups the order of `places` is kept.
      const inOrder = [...found.filter(startsSo), ...found.filter(place => !startsSo(place))]
      // A place stays if it holds at least one project of the category. This comes before the cut
      // to page size, as otherwise places that drop out would leave the list short.
      return {
        items: inOrder
          .filter(place => ofCategory.some(place.holds))
          .slice(0, pageSize ?? 30)
          .map(suggestionOf),
      }
    },
  },
}
