/*
 * Keeps saved searches at the older service behind the same interface as the newer one. On the way
 * out criteria become flat alert parameters, and on the way in alerts become saved searches, with
 * names for their places from the reference data. Each request goes through `call`, which adds the
 * region, the authentication and, where there is a body, the form encoding.
 */
import {type RemoteRepositoryDependencies} from '@/core/older/network/BaseRemoteRepository'
import {Result} from '@/core/older/network/OlderResult'
import {UserRemoteRepository} from '@/core/older/network/UserRemoteRepository'
import type {ReferenceDataService} from '@/core/reference-data/ReferenceDataService'
import {AutoSuggestionItem} from '@zv/criteria/AutoSuggestionItem'
import type {SearchCriteria} from '@zv/criteria/SearchCriteria'
import type {SavedSearch} from '../savedSearch'
import type {Change, SavedSearchRepository} from '../SavedSearchRepository'
import {type Alert, alertParamsOf, savedSearchOfAlert} from './alert'

interface Dependencies extends RemoteRepositoryDependencies {
  referenceDataService: Pick<ReferenceDataService, 'getRegions' | 'getDistrict'>
}

/** The user's saved searches at the older service, which knows fewer filters and calls them alerts. */
export class AlertsRemoteRepository extends UserRemoteRepository implements SavedSearchRepository {
  private readonly referenceDataService: Dependencies['referenceDataService']

  constructor({referenceDataService, ...dependencies}: Dependencies) {
    super(dependencies)
    this.referenceDataService = referenceDataService
  }

  /** Searches that the service can't tell apart have the same one. */
  keyOf(criteria: SearchCriteria) {
    // The parameters come in a fixed order, without empty values and with the bedrooms sorted, so
    // ['2', '1'] and ['1', '2'] give the same text.
    return JSON.stringify(alertParamsOf(criteria))
  }

  async fetchAll(): Promise<Result<SavedSearch[]>> {
    const answer = await this.call<{alerts: Alert[]}>('get', '', {userId: this.authViewModel?.umstIds})
    if (!answer.isSuccessful) return answer
    // The places are looked up side by side, and `Promise.all` keeps the order of the alerts. A
    // lookup that fails doesn't cost the list, since `placeNameOf` turns it into an empty name.
    const searches = await Promise.all(answer.data.alerts.map(async alert => savedSearchOfAlert(alert, await this.placeNameOf(alert))))
    return new Result(true, searches, answer.status)
  }

  /**
   * The parameters are made from the criteria and not from the draft, whose fields have other
   * names. Just the id is read from the answer, so the result is the draft under that id, with the
   * time of the device.
   */
  async save(draft: SavedSearch, criteria: SearchCriteria): Promise<Result<SavedSearch>> {
    const answer = await this.call<{alertId: number}>('post', '', {...alertParamsOf(criteria), userId: this.authViewModel?.umstIds})
    if (!answer.isSuccessful) return answer
    // A number there, a text in the app. The name needs this id, so it follows in a second
    // request.
    const saveSearchId = String(answer.data.alertId)
    // The service takes no name with a new alert.
    if (draft.alertName) await this.change(saveSearchId, {alertName: draft.alertName})
    return new Result(true, {...draft, saveSearchId, createdOn: new Date().toISOString()}, answer.status)
  }

  /**
   * The path needs the id of the service, so this can't be called for a draft. A new name alone
   * comes without a status.
   */
  change(id: string, {status, alertName}: Change): Promise<Result> {
    return status === 'DEL' ? this.call('delete', `/${id}`) : this.call('put', `/${id}`, {statusCode: status, alertName})
  }

  /** A place that the app doesn't know any more has no name; the search runs all the same. */
  private async placeNameOf({regionCode, districtCodes}: Alert) {
    // An empty text splits into one empty code, which the filter takes out before it is looked up.
    const codes = districtCodes?.split(',').filter(Boolean) ?? []
    // Districts come first and the region after them. A region that isn't in the list goes by its
    // code. When one lookup rejects, the whole name is empty, whatever the others found.
    const names = await Promise.all([
      // As the search that was saved named them.
      Promise.all(codes.map(code => this.referenceDataService.getDistrict(code))).then(
        districts => AutoSuggestionItem.fromDistricts(districts).displayText,
      ),
      regionCode &&
        this.referenceDataService.getRegions().then(all => all.find(({code}) => code === regionCode)?.description ?? regionCode),
    ]).catch(() => [])
    // Without a region the second entry is undefined, and would leave a comma at the end.
    return names.filter(Boolean).join(', ')
  }

  private call<Answer>(method: 'get' | 'post' | 'put' | 'delete', path: string, data?: object): Promise<Result<Answer>> {
    // For get and delete this is false, and spreading false adds nothing to the options.
    const hasBody = method === 'post' || method === 'put'
    return this.ask<Answer>(
      () =>
        this.networkService[method]({
          baseApi: this.urlService.zvsfURL,
          path: `/v1/alerts${path}`,
          data: {...data, ...this.regionData},
          options: {
            ...this.authenticationData,
            ...(hasBody && {param: this.regionData, headers: {'Content-Type': 'application/x-www-form-urlencoded'}}),
          },
        }),
      {path},
    )
  }
}
