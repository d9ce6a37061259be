import {action, makeObservable, observable} from 'mobx'
import {persist} from '@/core/older/persist'
import {coreMembers} from '@zv/base/store/AppStore'

/** Whether the user looks for homes to buy or to rent: as they last chose, or searched. */
export class SearchIntent {
  listingType: 'sale' | 'rent' = 'sale'
  private readonly persisted = persist<SearchIntent>(this, 'search-intent', ['listingType'])

  constructor() {
    makeObservable(this, {listingType: observable, choose: action})
  }

  hydrateStore() {
    return this.persisted.hydrateStore()
  }

  choose(listingType: string) {
    this.listingType = listingType === 'rent' ? 'rent' : 'sale'
  }
}

/** Apart from what searches need otherwise: the first screen shows it. */
export const searchIntentMembers = coreMembers.with({searchIntent: () => new SearchIntent()})
