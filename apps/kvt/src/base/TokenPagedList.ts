import {PagedList, type Page} from '@/core/loading/PagedList'

/** A page as the data service sends it. */
export interface TokenPage<Row> {
  items?: readonly Row[] | null
  totalCount?: number | null
  /** What to ask for the next page with; the last page has none. */
  nextPageToken?: string | number | null
}

export type PageToken = TokenPage<unknown>['nextPageToken']

/** A list whose next page goes by a token that came with the last one. */
export abstract class TokenPagedList<Row, Answer extends TokenPage<Row> = TokenPage<Row>> extends PagedList<Row, Page<Row> & Answer> {
  private nextPageToken: PageToken

  /** The first page has no token. */
  protected abstract fetchByToken(pageToken: PageToken, signal: AbortSignal): Promise<Answer>

  protected async fetchPage(pageNumber: number, {signal}: AbortController): Promise<Page<Row> & Answer> {
    const pageToken = pageNumber === 1 ? undefined : this.nextPageToken
    const answer = await this.fetchByToken(pageToken, signal)
    const {items, totalCount, nextPageToken} = answer
    // A token that leads back to the same page leads nowhere.
    const hasMore = Boolean(nextPageToken) && nextPageToken !== pageToken
    return {...answer, items: items ?? [], totalItems: totalCount ?? undefined, totalPages: pageNumber + Number(hasMore)}
  }

  protected override takePage(page: Page<Row> & Answer, pageNumber: number) {
    super.takePage(page, pageNumber)
    this.nextPageToken = page.nextPageToken
  }
}
