import {type Fragment, graphql, GraphQLError, withFragments} from '@kvt/base/graphql'
import {getIsTransactionDetail, type LocationType, type TransactionSearch} from '@kvt/search/TransactionSearch'
import {isKnown, sentenceCase} from './figures'

interface Name {
  displayName?: {enGB?: string | null} | null
}

export interface TransactionLocation {
  id: string
  /** Only a suggestion has one of its own. */
  nanoId?: string | null
  /** Of a suggestion, too. */
  administrativeLevel?: number | null
  locationType: LocationType
  name?: Name | null
  associateLocations?: {id: string; locationType: LocationType; name?: Name | null}[] | null
  /** Of a building that is suggested. */
  property?: {propertyType?: {name?: Name | null} | null; tenure?: {name?: Name | null} | null} | null
}

/** What was paid in one project, or in one township. */
export interface RollUpTransactionItem {
  location: TransactionLocation
  tenures?: string[] | null
  buildingTypes?: string[] | null
  agricultureTypes?: string[] | null
  medianPrice?: number | null
  medianPricePerSqft?: number | null
  transactionCount: number
}

export interface TransactionSearchDetail {
  saleDate?: string | null
  price?: number | null
  pricePerSqft?: number | null
  builtUpSqft?: number | null
  landAreaSqft?: number | null
  /** The size of land that nothing stands on, and of farms. */
  lotSizeSqft?: number | null
  landPricePerSqft?: number | null
  floors?: number | null
  bedrooms?: number | null
  buildingType?: string | null
  buildingSubType?: string | null
  street?: string | null
  tenure?: string | null
  agricultureType?: string | null
  propertyCategoryType?: string | null
}

export type TransactionItem = RollUpTransactionItem | TransactionSearchDetail

export interface TransactionWindow {
  from: string
  to: string
}

export interface TransactionPage {
  items: TransactionItem[]
  transactionWindow?: TransactionWindow | null
  meta?: {totalCount?: number | null; totalTransaction?: number | null} | null
}

const place = 'id locationType name { displayName { enGB } }'
const rollUpTransactionItem: Fragment = {
  text: `fragment rollUpTransactionItem on RollUpTransactionItem {
  agricultureTypes buildingTypes medianPrice medianPricePerSqft tenures transactionCount
  location { ${place} associateLocations { ${place} } }
}`,
}
const transaction: Fragment = {
  text: `fragment transaction on TransactionSearchDetail {
  saleDate landAreaSqft lotSizeSqft price pricePerSqft bedrooms buildingType buildingSubType
  builtUpSqft street tenure floors agricultureType propertyCategoryType
}`,
}

const listOf = (fragment: string) => `query queryTransactionSearch(
  $locationId: String!, $propertyConfig: PropertyConfig!, $sortBy: String, $page: Int, $pageSize: Int
) {
  transactionSearch(locationId: $locationId, propertyConfig: $propertyConfig, sortBy: $sortBy, page: $page, pageSize: $pageSize) {
    items { ...${fragment} } transactionWindow { from to } meta { totalCount totalTransaction }
  }
}`

const TRANSACTION_ROLL_UP_QUERY = withFragments(listOf('rollUpTransactionItem'), rollUpTransactionItem)
const TRANSACTION_DETAIL_QUERY = withFragments(listOf('transaction'), transaction)

const TRANSACTION_SNAPSHOT_QUERY = `query transactionSnapshot($locationId: String!, $propertyConfig: PropertyConfig!) {
  transactionSnapshot(locationId: $locationId, propertyConfig: $propertyConfig) {
    totalTransaction price { lower median n upper yoy } pricePerSqft { lower median n upper yoy }
    transactionWindow { from to } trendingMedianPricePerSqft { medianPrice month n }
  }
}`

export interface MedianPrice {
  lower?: number | null
  median?: number | null
  upper?: number | null
  /** How many sales are behind it. */
  n?: number | null
  /** The change against the year before, in percent. */
  yoy?: number | null
}

export interface TransactionSnapshot {
  totalTransaction?: number | null
  price?: MedianPrice | null
  pricePerSqft?: MedianPrice | null
  transactionWindow?: TransactionWindow | null
  trendingMedianPricePerSqft?: {month: string; medianPrice?: number | null}[] | null
}

const nothing: TransactionPage = {items: [], meta: {totalCount: 0, totalTransaction: 0}}

/** The service calls it a failure where nothing was sold, and only its words tell. */
export const isNoneSold = (error: unknown) => error instanceof GraphQLError && /not found/i.test(error.message)

function nothingIfNone(error: unknown): TransactionPage {
  if (isNoneSold(error)) return nothing
  throw error
}

export async function searchTransactions(
  search: TransactionSearch,
  page: number,
  pageSize: number,
  signal?: AbortSignal,
): Promise<TransactionPage> {
  const {locationId, locationType, propertyConfig, sortBy} = search
  const isDetail = getIsTransactionDetail(locationType)
  // Single sales come in the service's own order.
  const variables = {locationId, propertyConfig, sortBy: isDetail ? '' : sortBy, page, pageSize}
  const query = isDetail ? TRANSACTION_DETAIL_QUERY : TRANSACTION_ROLL_UP_QUERY
  const asked = graphql<{transactionSearch: TransactionPage}>(query, variables, signal)
  const {items, ...about} = await asked.then(answer => answer.transactionSearch, nothingIfNone)
  // A project without its place has no name, and leads nowhere; of a sale something is known.
  const readable = items.filter(item => (isDetail ? Object.keys(item).length : 'location' in item && item.location))
  if (items.length && !readable.length) throw new Error(`No sales in ${locationId} could be read as those of a ${locationType}`)
  return {items: readable, ...about}
}

export async function transactionSnapshot({locationId, propertyConfig}: TransactionSearch, signal: AbortSignal) {
  const asked = {locationId, propertyConfig}
  return (await graphql<{transactionSnapshot: TransactionSnapshot}>(TRANSACTION_SNAPSHOT_QUERY, asked, signal)).transactionSnapshot
}

const LOCATION_SUGGESTION_QUERY = `query (
  $keyword: String!, $pageSize: Int, $sort: String, $transactionPropertyCategoryType: String, $locationTypes: [String]
) {
  ascLocationSearch(
    keyword: $keyword, pageSize: $pageSize, sort: $sort
    transactionPropertyCategoryType: $transactionPropertyCategoryType, locationTypes: $locationTypes
  ) {
    items {
      ${place} nanoId administrativeLevel associateLocations { ${place} }
      property { propertyType { name { displayName { enGB } } } tenure { name { displayName { enGB } } } }
    }
  }
}`

export async function suggestLocations(keyword: string, category: string, signal?: AbortSignal): Promise<TransactionLocation[]> {
  const variables = {
    keyword,
    pageSize: 30,
    sort: 'suggestionSort',
    transactionPropertyCategoryType: category,
    locationTypes: ['CITY', 'PROPERTY_NAME', 'TOWNSHIP', 'STATE'],
  }
  const {ascLocationSearch} = await graphql<{ascLocationSearch: {items: TransactionLocation[]}}>(
    LOCATION_SUGGESTION_QUERY,
    variables,
    signal,
  )
  return ascLocationSearch.items
}

export const nameOf = ({name}: {name?: Name | null}) => name?.displayName?.enGB ?? ''

/** City and state of a place, as far as they are told. */
export const aroundOf = ({associateLocations}: TransactionLocation) =>
  [...new Set(['CITY', 'STATE'].map(type => nameOf(associateLocations?.find(({locationType}) => locationType === type) ?? {})))]
    .filter(Boolean)
    .join(', ')

/** Of a building: "Condominium, freehold", or "Freehold" where that is all there is. */
export const kindOf = (type?: string, tenure?: string) =>
  [type, isKnown(type) ? tenure?.toLowerCase() : sentenceCase(tenure)].filter(isKnown).join(', ')

export const placeOf = (location: TransactionLocation) => ({
  locationId: location.id,
  nanoId: location.nanoId ?? location.id,
  locationLevel: location.administrativeLevel ?? undefined,
  locationType: location.locationType,
  name: nameOf(location),
  around: aroundOf(location),
  // Of two cities around it the larger one comes first, and counts.
  within: Object.fromEntries((location.associateLocations ?? []).toReversed().map(({id, locationType}) => [locationType, id])),
  kind: kindOf(nameOf(location.property?.propertyType ?? {}), nameOf(location.property?.tenure ?? {})),
  type: nameOf(location.property?.propertyType ?? {}),
})
