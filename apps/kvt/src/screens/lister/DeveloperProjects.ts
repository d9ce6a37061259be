/*
 * Loads a developer and their projects with one query, and pages on through the projects by token.
 * Each answer is flattened, so that the base list finds its page fields at the top level while the
 * company travels beside them; takePage then publishes the company to observers.
 */
import {makeObservable, observableRef} from 'mobx'
import type {Page} from '@/core/loading/PagedList'
import {graphql, withFragments} from '@kvt/base/graphql'
import {type PageToken, type TokenPage, TokenPagedList} from '@kvt/base/TokenPagedList'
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
  properties?: TokenPage<Listing> | null
}

interface Answer extends TokenPage<Listing> {
  /** Null for a company that has left. */
  developer: Developer | null
}

/** A developer, who comes with the first page of their projects. */
export class DeveloperProjects extends TokenPagedList<Listing, Answer> {
  /**
   * The initial value makes sure that the property exists when makeObservable looks for it.
   */
  developer?: Developer = undefined

  constructor(private readonly id: string) {
    super()
    // Comes before loadFirst, so that the first answer is observed. Only a swap of the whole
    // object is tracked, not a change inside it.
    makeObservable(this, {developer: observableRef})
    void this.loadFirst()
  }

  protected async fetchByToken(pageToken: PageToken, signal: AbortSignal): Promise<Answer> {
    // Here the first page has a number, too.
    const variables = {id: this.id, pageToken: pageToken ?? '1'}
    const {organisation: developer} = await graphql<{organisation: Developer | null}>(ORGANISATION, variables, signal)
    // For a null organisation the spread adds nothing, which leaves {developer: null} without
    // items.
    return {...developer?.properties, developer}
  }

  protected override takePage(page: Page<Listing> & Answer, pageNumber: number) {
    super.takePage(page, pageNumber)
    // Each page brings the company anew. Null becomes undefined, so the field has a single value
    // for no developer.
    this.developer = page.developer ?? undefined
  }
}
