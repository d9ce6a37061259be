import {action, makeObservable, observable} from 'mobx'
import {PagedList, type Page} from '@/core/loading/PagedList'
import {Members} from '@/core/store/Members'
import {graphql} from '@kvt/base/graphql'

export const articleCategories = ['guides', 'lifestyle', 'news'] as const
export type ArticleCategory = (typeof articleCategories)[number]

export interface Article {
  id: string
  title: string
  url: string
  category: string
  thumbnail?: {url?: string | null} | null
}

interface Answer {
  articles?: {items?: Article[] | null; totalCount?: number | null; nextPageToken?: number | null} | null
}

const QUERY = `query getArticles($category: String, $pageToken: Int) {
  articles(category: $category, pageToken: $pageToken) {
    items { id title url category snippet thumbnail { url } } totalCount nextPageToken
  }
}`

/** What there is to read of one category, page by page. */
export class ArticleProvider extends PagedList<Article> {
  private nextPageToken?: number | null

  constructor(private readonly category: ArticleCategory) {
    super()
  }

  protected async fetchPage(pageNumber: number, {signal}: AbortController): Promise<Page<Article>> {
    const pageToken = pageNumber === 1 ? undefined : this.nextPageToken
    const {articles} = await graphql<Answer>(QUERY, {category: this.category, pageToken}, signal)
    signal.throwIfAborted()
    this.nextPageToken = articles?.nextPageToken
    return {items: articles?.items ?? [], totalPages: pageNumber + Number(Boolean(this.nextPageToken))}
  }
}

/** All there is to read. The home page and the page of all articles show the same, and stay with the same category. */
export class ArticleContent {
  category: ArticleCategory = 'guides'
  readonly lists = {
    guides: new ArticleProvider('guides'),
    lifestyle: new ArticleProvider('lifestyle'),
    news: new ArticleProvider('news'),
  }

  constructor() {
    makeObservable(this, {category: observable, choose: action})
  }

  choose(category: ArticleCategory) {
    this.category = category
  }
}

export const articleMembers = new Members().with({articles: () => new ArticleContent()})
