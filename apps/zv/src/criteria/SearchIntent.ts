import {action, makeObservable, observable} from 'mobx'
import {persist} from '@/core/older/persist'
import {parseJson} from '@/core/storage/parseJson'
import {asyncStorage} from '@/platform/async-storage'
import {coreMembers} from '@zv/base/store/AppStore'

/** Whether the user looks for homes to buy or to rent: as they last chose, or searched. */
export class SearchIntent {
  listingType: 'sale' | 'rent' = 'sale'
  private readonly persisted = persist<SearchIntent>(this, 'search-intent', ['listingType'])

  constructor() {
    makeObservable(this, {listingType: observable, choose: action})
  }

  async hydrateStore() {
    const isNew = asyncStorage.getItemNow('search-intent') === null
    await this.persisted.hydrateStore()
    // Earlier versions kept it with the searches.
    const searches = parseJson(asyncStorage.getItemNow('recent-searches')) as {lastSearchIntent?: string} | undefined
    if (isNew && searches?.lastSearchIntent) this.choose(searches.lastSearchIntent)
  }

  choose(listingType: string) {
    this.listingType = listingType === 'rent' ? 'rent' : 'sale'
  }
}

/** Apart from what searches need otherwise: the first screen shows it. */
export const searchIntentMembers = coreMembers.with({searchIntent: () => new SearchIntent()})
