import {action, computed, makeObservable, observable} from 'mobx'
import {Members} from '@/core/store/Members'
import {graphql} from '@kvt/base/graphql'
import {type PageToken, type TokenPage, TokenPagedList} from '@kvt/base/TokenPagedList'

export const articleCategories = ['guides', 'lifestyle', 'news'] as const
export type ArticleCategory = (typeof articleCategories)[number]

export interface Article {
  id: string
  title: string
  url: string
  category: string
  thumbnail?: {url?: string | null} | null
}

const QUERY = `query getArticles($category: String!, $pageToken: Int) {
  articles(category: $category, pageToken: $pageToken) {
    items { id title url category snippet thumbnail { url } } totalCount nextPageToken
  }
}`

/** What there is to read of one category, page by page. */
class ArticleProvider extends TokenPagedList<Article> {
  constructor(private readonly category: ArticleCategory) {
    super()
  }

  protected async fetchByToken(pageToken: PageToken, signal: AbortSignal) {
    const variables = {category: this.category, pageToken}
    return (await graphql<{articles?: TokenPage<Article> | null}>(QUERY, variables, signal)).articles ?? {}
  }
}

/** All there is to read. The home page and the page of all articles show the same, and stay with the same category. */
class ArticleContent {
  category: ArticleCategory = 'guides'
  readonly lists = {
    guides: new ArticleProvider('guides'),
    lifestyle: new ArticleProvider('lifestyle'),
    news: new ArticleProvider('news'),
  }

  private readonly all = Object.values(this.lists)

  constructor() {
    makeObservable(this, {category: observable, choose: action, isThere: computed})
  }

  /** There is something to read in one of them. */
  get isThere() {
    return this.all.some(({data}) => data.length > 0)
  }

  choose(category: ArticleCategory) {
    this.category = category
  }

  /** Whoever has come by a link to the page of all articles has some already: they stay until there are newer ones. */
  load() {
    return Promise.all(this.all.map(list => list.refresh()))
  }

  readonly refresh = () => this.all.forEach(list => void list.refresh())

  loadMissing() {
    this.all.filter(({failure}) => failure).forEach(list => void list.again())
  }
}

export const articleMembers = new Members().with({articles: () => new ArticleContent()})
