import {propertyTypes} from '@/core/market-data/propertyTypes/my'
import {visitorId} from '@kvt/analytics/visitorId'
import {graphql} from '@kvt/base/graphql'
import {withChoice} from '@kvt/search/FiltersModel'
import {newSearch, type Search} from '@kvt/search/Search'
import {categoryOfGroup, newPropertyConfig, newTransactionSearch, type PropertyCategoryType} from '@kvt/search/TransactionSearch'

export interface RecommendedPlace {
  id: string
  /** What past sales know it by. */
  globalId?: string | null
  title: string
  locationLevel?: number | null
  associateLocations?: {id?: string; locationLevel?: number | null; name?: {displayName?: {enGB?: string | null} | null} | null}[] | null
}

type OfferedChannel = 'sale' | 'rent' | 'new'

export interface Statistics {
  median?: number | null
  /** The change within a year, in percent. */
  yoy?: number | null
}

/** What the sales of a place come to; nothing where there were none. */
export interface AreaSnapshot {
  price?: Statistics | null
  pricePerSqft?: Statistics | null
}

export interface Recommendations {
  channel?: OfferedChannel | null
  /** What many look for, or what fits the homes that somebody has looked at. */
  type?: 'popular' | 'recommended' | null
  recommendations?: ({locationType: 'property' | 'city'; items?: (RecommendedPlace | null)[] | null} | null)[] | null
  /** Of the places of the first group, in their order. */
  transactions?: {items?: (AreaSnapshot | null)[] | null} | null
}

/** An answer, and what its past sales are of. */
export interface Recommended extends Recommendations {
  category: PropertyCategoryType
}

const QUERY = (withSales: boolean) => `query ($userId: String!, $transactionConfig: TransactionConfigInput!) {
  locationRecommendations(userId: $userId, count: 6) {
    channel type
    recommendations {
      locationType
      items { id globalId title locationLevel associateLocations { id locationLevel name { displayName { enGB } } } }
    }
    transactions(transactionConfig: $transactionConfig) @include(if: ${withSales}) {
      items { price { yoy median } pricePerSqft { yoy median } }
    }
  }
}`

export async function fetchRecommendations(category: PropertyCategoryType, withSales: boolean, signal?: AbortSignal): Promise<Recommended> {
  // The service goes by what they have looked at.
  const variables = {userId: visitorId(), transactionConfig: {propertyCategoryType: category}}
  const question = graphql<{locationRecommendations?: Recommendations | null}>(QUERY(withSales), variables, signal, {keepsGaps: true})
  const {locationRecommendations} = await question
  return {...locationRecommendations, category}
}

/** Of what somebody was looking for last: homes, until it is known. */
export function categoryOf(search?: Search): PropertyCategoryType {
  const wanted = search?.filters.propertyTypes ?? ''
  const group = propertyTypes.find(({types}) => types.some(({code}) => code === wanted))?.code ?? wanted
  return categoryOfGroup(group)
}

const nameOf = ({name}: NonNullable<RecommendedPlace['associateLocations']>[number]) => name?.displayName?.enGB

/** Looks for homes in a place that was recommended. */
export function searchIn({id, title, locationLevel, associateLocations}: RecommendedPlace, channel?: OfferedChannel | null): Search {
  const names = [{locationLevel, name: {displayName: {enGB: title}}}, ...(associateLocations ?? [])].flatMap(place =>
    place.locationLevel ? [[`level${place.locationLevel}`, nameOf(place)] as const] : [],
  )
  const suggestion = [{id, title, multilanguagePlace: {enGB: Object.fromEntries(names)}}]
  const search = newSearch(channel === 'rent' ? 'rent' : 'buy', {type: 'place', place: [{placeId: id, title}], suggestion})
  return channel === 'new' ? {...search, filters: withChoice(search.filters, {microChannelCombination: 'new'})} : search
}

/** Looks for what was paid in it. */
export function salesIn(place: RecommendedPlace, isBuilding: boolean, category: PropertyCategoryType) {
  const {id, globalId, title, locationLevel, associateLocations} = place
  const [city, state] = [2, 1].map(level => associateLocations?.find(({locationLevel}) => locationLevel === level))
  // Kuala Lumpur is both.
  const around = new Set([city, state].flatMap(found => (found && nameOf(found)) || []))
  return newTransactionSearch(
    {
      locationId: globalId ?? id,
      nanoId: id,
      name: title,
      text: '',
      locationType: isBuilding ? 'PROPERTY_NAME' : 'CITY',
      locationLevel: locationLevel ?? undefined,
      around: [...around].join(', '),
      within: {CITY: city?.id, STATE: state?.id},
    },
    newPropertyConfig(category),
  )
}
