import {makeObservable, observableRef} from 'mobx'
import {PagedList, type Page} from '@/core/loading/PagedList'
import {graphql, withFragments} from '@kvt/base/graphql'
import type {Lister, Listing, Organisation} from '@kvt/listings/Listing'
import {mediaFields, searchResultsListingFields} from '@kvt/listings/listingFields'

const ORGANISATION = withFragments(
  `query organisation($id: String!, $pageToken: String) {
  organisation(id: $id) {
    id type name license website shareLink description root { id } logo { ...mediaFields } address { formattedAddress } contact { phones { number label } }
    properties(pageToken: $pageToken) { items { ...searchResultsListingFields } totalCount nextPageToken }
  }
}`,
  searchResultsListingFields,
  mediaFields,
)

export interface Developer extends Organisation, Pick<Lister, 'type' | 'license' | 'contact'> {
  website?: string | null
  shareLink?: string | null
  /** The company that it belongs to. */
  root?: {id: string} | null
  /** HTML. */
  description?: string | null
  address?: {formattedAddress?: string | null} | null
  properties?: {items?: Listing[] | null; totalCount?: number | null; nextPageToken?: string | null} | null
}

interface Answer extends Page<Listing> {
  developer: Developer
}

/** A developer, who comes with the first page of their projects. */
export class DeveloperProjects extends PagedList<Listing, Answer> {
  developer?: Developer = undefined

  constructor(private readonly id: string) {
    super()
    makeObservable(this, {developer: observableRef})
    void this.loadFirst()
  }

  protected async fetchPage(pageNumber: number, {signal}: AbortController): Promise<Answer> {
    const pageToken = pageNumber === 1 ? undefined : this.developer?.properties?.nextPageToken
    const {organisation: developer} = await graphql<{organisation: Developer}>(ORGANISATION, {id: this.id, pageToken}, signal)
    const {items, totalCount, nextPageToken} = developer.properties ?? {}
    return {items: items ?? [], totalItems: totalCount ?? 0, totalPages: pageNumber + Number(Boolean(nextPageToken)), developer}
  }

  protected override takePage(answer: Answer, pageNumber: number) {
    super.takePage(answer, pageNumber)
    this.developer = answer.developer
  }
}
