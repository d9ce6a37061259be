/*
 * Asks the service for one page of listings that match a search. A single flag shapes both the
 * query's text and its variables, so the two must be settled together before the request goes out.
 * The caller walks through the results by handing the `nextPageToken` of one answer back as the
 * `pageToken` of the next call.
 */
import {graphql, withFragments} from '@kvt/base/graphql'
import {readToggle} from '@kvt/base/Toggles'
import type {PageToken} from '@kvt/base/TokenPagedList'
import {buildQueryParameters} from '@kvt/search/buildQueryParameters'
import type {Search} from '@kvt/search/Search'
import type {Listing} from './Listing'
import {searchResultsListingFields} from './listingFields'

type PlaceLevel = `level${1 | 2 | 3 | 10 | 20 | 30 | 40 | 50}`

/** A page of what a search has found, and what its places are called. */
export interface FoundPage {
  /**
   * May be null, so readers fall back to an empty list before they spread it.
   */
  items?: Listing[] | null
  totalCount: number
  /** Null after the last page. */
  nextPageToken?: string | null
  searchToken?: string | null
  /**
   * Every level is optional: `level10` to `level50` are asked for only with `lsotEnabled`.
   */
  multilanguagePlaces?: {placeId: string; enGB?: {[Level in PlaceLevel]?: string | null} | null}[] | null
  poiSuggestions?:
    | {
        id: string
        type?: string | null
        /**
         * The query asks for these fields on station suggestions only, so for other kinds they are
         * absent.
         */
        additionalInfo?: {stops?: {routeId: string; subType?: string | null}[] | null; name?: {enGB?: string | null} | null} | null
      }[]
    | null
  developerSuggestion?: {id: string; name: string} | null
}

/** Only newer services know `nanoIds`. */
const SEARCH_QUERY_BY_ASC = (lsotEnabled: boolean) =>
  withFragments(
    `query SEARCH_QUERY_BY_ASC(
  $channels: [String!], $customTexts: [String], $placeIds: [String], ${lsotEnabled ? '$nanoIds: [String],' : ''} $globalIds: [String]
  $developerId: String, $organisationId: String, $poiIds: [String], $distance: Int, $sortBy: String, $filters: ListingFilter
  $pageToken: String, $pageSize: Int
) {
  ascListings(
    channels: $channels, customTexts: $customTexts, placeIds: $placeIds, ${lsotEnabled ? 'nanoIds: $nanoIds,' : ''} globalIds: $globalIds
    developerId: $developerId, organisationId: $organisationId, poiIds: $poiIds, distance: $distance, sortBy: $sortBy, filters: $filters
    pageToken: $pageToken, pageSize: $pageSize
  ) {
    items { ...searchResultsListingFields } totalCount nextPageToken searchToken
    multilanguagePlaces { placeId enGB { level1 level2 level3 ${lsotEnabled ? 'level10 level20 level30 level40 level50' : ''} } }
    poiSuggestions { id type additionalInfo { ... on SuggestionAdditionalStationInfo { stops { routeId subType } name { enGB } } } }
    developerSuggestion { id name }
  }
}`,
    searchResultsListingFields,
  )

interface Options {
  /** Remote configuration tells, where nobody else does. */
  lsotEnabled?: boolean
  /** Of the page before; none for the first page. */
  pageToken?: PageToken
  pageSize?: number
  signal?: AbortSignal
}

/**
 * `told` keeps what is left of the options, here `lsotEnabled`, apart from the local constant of
 * that name.
 */
export async function searchListings(search: Search, {pageToken, pageSize, signal, ...told}: Options): Promise<FoundPage> {
  // With `??` an explicit false stands; the toggle is read only when the caller leaves the flag
  // out.
  const lsotEnabled = told.lsotEnabled ?? (await readToggle('lsotEnabled'))
  // Paging comes last, so it wins over keys of the same name among the search's own parameters.
  const variables = {...buildQueryParameters(search, lsotEnabled), pageToken, pageSize}
  return (await graphql<{ascListings: FoundPage}>(SEARCH_QUERY_BY_ASC(lsotEnabled), variables, signal)).ascListings
}
