/*
 * Reads, saves and changes the user's saved searches over HTTP, all at one path. Reading is a get
 * of its own, while saving and changing share `send` and differ by method and body. Both ways run
 * inside the inherited `ask` and hand on the searches themselves with the status of the answer.
 */
import type {Result} from '@/core/older/network/OlderResult'
import {UserRemoteRepository} from '@/core/older/network/UserRemoteRepository'
import {type SavedSearch, searchKeyOf} from './savedSearch'
import type {Change, SavedSearchRepository} from './SavedSearchRepository'

/**
 * The body has a `data` field of its own, so an answer is unwrapped twice: `answer.data.data`.
 */
interface Answer<Value> {
  data: Value
}

/** The user's saved searches at their service. */
export class SavedSearchRemoteRepository extends UserRemoteRepository implements SavedSearchRepository {
  readonly keyOf = searchKeyOf

  /**
   * Both statuses are asked for, so that a search whose alert is off is listed too.
   */
  fetchAll(): Promise<Result<SavedSearch[]>> {
    return this.ask(async () => {
      const {data, status} = await this.networkService.get<Answer<SavedSearch[]>>({
        baseApi: this.urlService.savedSearchURL,
        path: '/v2/save-search',
        data: {...this.regionData, userId: this.authViewModel?.umstIds, status: 'ACT,INACT'},
        options: this.authenticationData,
      })
      return {data: data.data, status}
    }, {})
  }

  /**
   * The id is taken out because a draft has one that the app made up, such as 'draft-1'.
   */
  save({saveSearchId: _none, ...search}: SavedSearch): Promise<Result<SavedSearch>> {
    const {umstIds, userId, data} = this.authViewModel ?? {}
    return this.send('post', {
      email: data?.user?.email,
      userId: umstIds,
      personId: userId,
      source: this.urlService.baseURL.replace('https://', ''),
      application: this.platform.OS === 'ios' ? 'IOS' : 'ANDRD',
      ...search,
      searchParams: {...search.searchParams, alertName: search.alertName, locale: this.regionData.locale},
    })
  }

  /**
   * A removal comes this way too, as a patch with the status 'DEL'.
   */
  change(saveSearchId: string, change: Change): Promise<Result<SavedSearch>> {
    return this.send('patch', {saveSearchId, isPatch: true, ...change})
  }

  private send(method: 'post' | 'patch', data: object): Promise<Result<SavedSearch>> {
    return this.ask(async () => {
      const answer = await this.networkService[method]<Answer<SavedSearch>>({
        baseApi: this.urlService.savedSearchURL,
        path: '/v2/save-search',
        data,
        options: {...this.authenticationData, param: this.regionData},
      })
      return {data: answer.data.data, status: answer.status}
    }, {})
  }
}
