import {installationId} from '@/core/config/installationId'
import {graphql} from '@kvt/base/graphql'
import {withChoice} from '@kvt/search/FiltersModel'
import {newSearch, type Search} from '@kvt/search/Search'

export interface RecommendedPlace {
  id: string
  title: string
  locationLevel?: number | null
  associateLocations?: {locationLevel?: number | null; name?: {displayName?: {enGB?: string | null} | null} | null}[] | null
}

type OfferedChannel = 'sale' | 'rent' | 'new'

export interface Recommendations {
  channel?: OfferedChannel | null
  /** What many look for, or what fits the homes that somebody has looked at. */
  type?: 'popular' | 'recommended' | null
  recommendations?: {locationType: 'property' | 'city'; items?: RecommendedPlace[] | null}[] | null
}

const QUERY = `query ($userId: String!) {
  locationRecommendations(userId: $userId, count: 6) {
    channel type
    recommendations {
      locationType
      items { id title locationLevel associateLocations { locationLevel name { displayName { enGB } } } }
    }
  }
}`

export async function fetchRecommendations(): Promise<Recommendations> {
  const answer = await graphql<{locationRecommendations?: Recommendations | null}>(QUERY, {userId: installationId()})
  return answer.locationRecommendations ?? {}
}

/** Looks for homes in a place that was recommended. */
export function searchIn({id, title, locationLevel, associateLocations}: RecommendedPlace, channel?: OfferedChannel | null): Search {
  const names = [{locationLevel, name: {displayName: {enGB: title}}}, ...(associateLocations ?? [])].flatMap(place =>
    place.locationLevel ? [[`level${place.locationLevel}`, place.name?.displayName?.enGB] as const] : [],
  )
  const suggestion = [{id, title, multilanguagePlace: {enGB: Object.fromEntries(names)}}]
  const search = newSearch(channel === 'rent' ? 'rent' : 'buy', {type: 'place', place: [{placeId: id, title}], suggestion})
  return channel === 'new' ? {...search, filters: withChoice(search.filters, {microChannelCombination: 'new'})} : search
}
