/*
 * Loads new projects with one special trait, page by page, from the listings query. The trait is
 * fixed when the object is made, while the places can be changed by a subclass between loads.
 * TokenPagedList drives the paging and calls fetchByToken for each page.
 */
import {graphql, withFragments} from '@kvt/base/graphql'
import {type PageToken, type TokenPage, TokenPagedList} from '@kvt/base/TokenPagedList'
import type {Listing} from '@kvt/listings/Listing'
import {searchResultsListingFields} from '@kvt/listings/listingFields'

export interface State {
  id: string
  type: string
  resolution: string
  title: string
}

/**
 * The summary may be missing at any level, so readers have to go through it with optional access.
 */
export interface ShowcasePage extends TokenPage<Listing> {
  listingSummary?: {new?: {locations?: State[] | null} | null} | null
}

const QUERY = withFragments(
  `query SHOWCASE($placeIds: [String], $filters: ListingFilter, $pageToken: String) {
  ascListings(
    channels: ["new"], placeIds: $placeIds, filters: $filters, isIncludeListingSummary: true, pageSize: 20, pageToken: $pageToken
  ) {
    items {
      ...searchResultsListingFields
      greatDeal { title dealTypes { valueCode description displayOrder } dealStartDate dealEndDate dealTag }
    }
    totalCount nextPageToken
    listingSummary { new { locations { id type resolution title } } }
  }
}`,
  searchResultsListingFields,
)

/** New projects that have something special. */
export class Showcase extends TokenPagedList<Listing, ShowcasePage> {
  /** In all of Malaysia when there are none. */
  protected placeIds: readonly string[] = []

  constructor(private readonly special: 'hasGreatDeal' | 'hasThreeSixtyImages') {
    super()
  }

  /**
   * The place ids are read at the time of each request, so a subclass has to set them before it
   * starts a load. The trait becomes the filter's key: hasGreatDeal gives {hasGreatDeal: true}.
   */
  protected async fetchByToken(pageToken: PageToken, signal: AbortSignal) {
    const variables = {placeIds: this.placeIds, filters: {[this.special]: true}, pageToken}
    return (await graphql<{ascListings: ShowcasePage}>(QUERY, variables, signal)).ascListings
  }
}
