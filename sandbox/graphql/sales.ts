import {type Transaction, transactionsOf} from '../answers/transactions.ts'
import {isOfType, propertyTypesOf, projectsOf} from '../data/projects.ts'
import type {PlacedProject} from '../data/types.ts'
import {ServiceRefusal} from './Asker.ts'
import {namesAround, type NamedPlace, placesById as placesOnOffer} from './places.ts'
import {median, monthly, type Sale, spread, yearsAgo} from './saleFigures.ts'
import type {Topic} from './Topic.ts'
import {unoffered} from './unoffered.ts'

const ROOT = 'ctr_23684'
const WINDOW_YEARS = 3

interface Config {
  tenure?: string
  floors?: string
  minPrice?: number
  maxPrice?: number
  minBuiltUpSize?: number
  maxBuiltUpSize?: number
  minLandArea?: number
  maxLandArea?: number
  minBedrooms?: number
  maxBedrooms?: number
  propertyCategoryType?: string
  buildingTypeGroupSlug?: string
}

interface Asked {
  locationId: string
  propertyConfig: Config
  sortBy?: string
  page?: number
  pageSize?: number
}

interface PlacesAsked {
  keyword: string
  pageSize?: number
  locationTypes?: string[]
  transactionPropertyCategoryType?: string
}

const levels = ['level50', 'level3', 'level2', 'level1'] as const
const kinds = {level1: 'STATE', level2: 'CITY', level3: 'TOWNSHIP', level50: 'PROPERTY_NAME'} as const
const levelOf = ({names}: NamedPlace) => levels.find(level => names[level])!

const projects = [...projectsOf.my, ...unoffered]

const placesById = new Map([
  ...placesOnOffer,
  ...unoffered.map((project): [string, NamedPlace] => {
    const placeId = String(project.id)
    const names = {...namesAround(project), level50: project.name.en}
    return [placeId, {placeId, nanoId: placeId, names, holds: other => other === project}]
  }),
])

const nameOf = (text?: string) => ({displayName: {enGB: text}, slugifiedName: {enGB: text}, newLaunchName: {enGB: null}})

/** A place, and those around it from the smallest. */
function locationOf(place: NamedPlace) {
  const own = levelOf(place)
  const around = levels.slice(levels.indexOf(own) + 1).flatMap(level => {
    const name = place.names[level]
    return name ? {id: `${level}-${name}`, locationType: kinds[level], associationType: 'PARENT', name: nameOf(name)} : []
  })
  const project = own === 'level50' ? projects.find(({id}) => String(id) === place.placeId) : undefined
  const property = project && {propertyType: {name: nameOf(typeName(project))}, tenure: {name: nameOf(tenureName(project))}}
  return {
    property,
    id: place.placeId,
    nanoId: place.nanoId,
    locationType: kinds[own],
    name: nameOf(place.names[own]),
    associateLocations: around,
  }
}

function categoryOf({group, type, commercial}: PlacedProject): string {
  if (type === 'ALAND') return 'AGRICULTURE'
  if (type.endsWith('LAND')) return 'LAND'
  if (group === 'I') return 'INDUSTRIAL'
  return commercial ? 'COMMERCIAL' : 'RESIDENTIAL'
}

const within = (value: number | null, min?: number | null, max?: number | null) =>
  (!min && !max) || (value !== null && value >= (min || 0) && value <= (max || Infinity))

/** Of a house or a shop; nobody owns all floors of a tower. */
const floorsOf = ({group, type, floors}: PlacedProject) => (group === 'N' || type.endsWith('LAND') ? null : Math.min(4, floors))

const holdsFloors = (project: PlacedProject, asked: string) => {
  const floors = floorsOf(project)
  return floors !== null && (asked === '3' ? floors >= 3 : floors === Number(asked))
}

/** A farm has the land of many gardens. */
const GARDENS = 60

const registered = (project: PlacedProject, now: Date): Transaction[] =>
  transactionsOf(project, 'SALE', now).map(paid =>
    project.type === 'ALAND'
      ? {...paid, transactedPrice: paid.transactedPrice * GARDENS, landAreaSqft: (paid.landAreaSqft ?? 0) * GARDENS}
      : paid,
  )

export function salesIn({locationId, propertyConfig: asked}: Asked, now: Date, from = yearsAgo(now, WINDOW_YEARS)): Sale[] {
  const place = placesById.get(locationId)
  if (!place && locationId !== ROOT) throw new ServiceRefusal(404, `Location ${locationId} not found`)
  const category = asked.propertyCategoryType ?? 'RESIDENTIAL'
  const fits = (project: PlacedProject) =>
    (!place || place.holds(project)) &&
    categoryOf(project) === category &&
    (!asked.buildingTypeGroupSlug || project.group === asked.buildingTypeGroupSlug || isOfType(project, asked.buildingTypeGroupSlug)) &&
    (!asked.floors || holdsFloors(project, asked.floors)) &&
    (!asked.tenure || project.tenure.startsWith(asked.tenure === 'FREEHOLD' ? 'F' : 'L'))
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
const tenureName = ({tenure}: PlacedProject) => (tenure === 'F' ? 'FREEHOLD' : 'LEASEHOLD')

function rolledUp(sales: Sale[]) {
  const byProject = Map.groupBy(sales, ({project}) => project)
  return [...byProject].map(([project, sold]) => ({
    __typename: 'RollUpTransactionItem',
    tenures: [tenureName(project)],
    buildingTypes: project.type === 'ALAND' ? [] : [typeName(project)],
    agricultureTypes: project.type === 'ALAND' ? ['N/A'] : [],
    medianPrice: median(sold.map(({paid}) => paid.transactedPrice)),
    medianPricePerSqft: median(sold.map(({paid}) => paid.psf ?? 0)),
    transactionCount: sold.length,
    location: locationOf(placesById.get(String(project.id))!),
  }))
}

const single = ({project, paid}: Sale) => ({
  __typename: 'TransactionSearchDetail',
  location: locationOf(placesById.get(String(project.id))!),
  saleDate: paid.contractDate,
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

const orders: Record<string, (item: RolledUp) => number> = {
  'transaction-count': ({transactionCount}) => transactionCount,
  'median-price': ({medianPrice}) => medianPrice ?? 0,
  'median-psf': ({medianPricePerSqft}) => medianPricePerSqft ?? 0,
}

function sorted(items: RolledUp[], sortBy = 'transaction-count-desc') {
  const [, order, direction] = /^(.+)-(asc|desc)$/.exec(sortBy) ?? []
  const valueOf = orders[order] ?? orders['transaction-count']
  return items.toSorted((a, b) => (direction === 'asc' ? 1 : -1) * (valueOf(a) - valueOf(b)))
}

const windowOf = (now: Date) => ({from: yearsAgo(now, WINDOW_YEARS), to: now.toISOString().slice(0, 10)})

/** What the sales of a place come to; nothing where there were none. */
export function snapshotOf(asked: Pick<Asked, 'locationId' | 'propertyConfig'>, now = new Date()) {
  const sold = salesIn(asked, now)
  if (!sold.length) return undefined
  return {
    totalTransaction: sold.length,
    price: spread(sold, now, paid => paid.transactedPrice),
    pricePerSqft: spread(sold, now, paid => paid.psf ?? 0),
    transactionWindow: windowOf(now),
    trendingMedianPricePerSqft: monthly(sold, now),
  }
}

/** What homes really sold for, place by place. */
export const sales: Topic = {
  types: `
    type DisplayName { enGB: String }
    type LocationName { displayName: DisplayName, slugifiedName: DisplayName, newLaunchName: DisplayName }
    type AssociateLocation { id: String, locationType: String, associationType: String, name: LocationName }
    type NamedType { name: LocationName }
    type BuildingFacts { propertyType: NamedType, tenure: NamedType }
    type TransactionLocation {
      id: String, nanoId: String, locationType: String, name: LocationName, associateLocations: [AssociateLocation], property: BuildingFacts
    }
    type RollUpTransactionItem {
      agricultureTypes: [String], buildingTypes: [String], medianPrice: Float, medianPricePerSqft: Float, tenures: [String]
      transactionCount: Int, location: TransactionLocation
    }
    type TransactionSearchDetail {
      location: TransactionLocation, saleDate: String, area: String, landAreaSqft: Float, lotSizeSqft: Float, price: Float, pricePerSqft: Float
      bedrooms: Int, buildingType: String, buildingSubType: String, builtUpSqft: Float, floors: Int, street: String, tenure: String
      propertyCategoryType: String, agricultureType: String
    }
    union TransactionItem = RollUpTransactionItem | TransactionSearchDetail
    type TransactionWindow { from: String, to: String }
    type TransactionMeta { totalCount: Int, totalTransaction: Int, pageSize: Int }
    type TransactionPage { items: [TransactionItem], transactionWindow: TransactionWindow, meta: TransactionMeta }
    type MedianSpread { lower: Float, median: Float, n: Int, upper: Float, yoy: Float }
    type MonthlyMedian { medianPrice: Float, month: String, n: Int, values: [Float] }
    type TransactionSnapshot {
      totalTransaction: Int, price: MedianSpread, pricePerSqft: MedianSpread, transactionWindow: TransactionWindow
      trendingMedianPricePerSqft: [MonthlyMedian]
    }
    type TransactionLocations { items: [TransactionLocation] }
    input PropertyConfig {
      tenure: String, floors: String, minPrice: Float, maxPrice: Float, minBuiltUpSize: Float, maxBuiltUpSize: Float, minLandArea: Float
      maxLandArea: Float, minBedrooms: Int, maxBedrooms: Int, propertyCategoryType: String, buildingTypeGroupSlug: String
    }
    extend type Query {
      transactionSearch(locationId: String!, propertyConfig: PropertyConfig!, sortBy: String, page: Int, pageSize: Int): TransactionPage
      transactionSnapshot(locationId: String!, propertyConfig: PropertyConfig!): TransactionSnapshot
      ascLocationSearch(
        keyword: String!, pageSize: Int, sort: String, transactionPropertyCategoryType: String, locationTypes: [String]
      ): TransactionLocations
    }
  `,
  answers: {
    transactionSearch(asked: Asked) {
      const now = new Date()
      const {locationId, sortBy, page = 1, pageSize = 20} = asked
      const sold = salesIn(asked, now)
      if (!sold.length) throw new ServiceRefusal(404, 'Transactions not found')
      const place = placesById.get(locationId)
      const isDetail = place && ['level3', 'level50'].includes(levelOf(place))
      const items = isDetail
        ? sold.toSorted((a, b) => (a.paid.contractDate! < b.paid.contractDate! ? 1 : -1)).map(single)
        : sorted(rolledUp(sold), sortBy)
      return {
        items: items.slice((page - 1) * pageSize, page * pageSize),
        transactionWindow: windowOf(now),
        meta: {totalCount: items.length, totalTransaction: sold.length, pageSize},
      }
    },
    transactionSnapshot(asked: Asked) {
      const snapshot = snapshotOf(asked)
      if (!snapshot) throw new ServiceRefusal(404, 'Transactions not found')
      return snapshot
    },
    ascLocationSearch({keyword, pageSize = 30, locationTypes, transactionPropertyCategoryType: category}: PlacesAsked) {
      const typed = keyword.toLowerCase().trim()
      const found = [...placesById.values()].filter(place => {
        const level = levelOf(place)
        return (!locationTypes || locationTypes.includes(kinds[level])) && place.names[level]!.toLowerCase().includes(typed)
      })
      const ofCategory = projects.filter(project => !category || categoryOf(project) === category)
      const startsSo = (place: NamedPlace) => place.names[levelOf(place)]!.toLowerCase().startsWith(typed)
      const inOrder = [...found.filter(startsSo), ...found.filter(place => !startsSo(place))]
      return {
        items: inOrder
          .filter(place => ofCategory.some(place.holds))
          .slice(0, pageSize)
          .map(locationOf),
      }
    },
  },
}
