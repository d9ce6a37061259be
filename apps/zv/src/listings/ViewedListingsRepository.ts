/*
 * Keeps opened ids in memory and in storage, and hydrates before each read or addition, so that
 * stored ids aren't missed.
 */
import {action, makeObservable, observableRef} from 'mobx'
import {persist} from '@/core/older/persist'

const KEPT = 500

/** The listings that the user opened, as text, the latest last. */
export class ViewedListingsRepository {
  ids: string[] = []
  private readonly persisted = persist<ViewedListingsRepository>(this, 'viewed-listings', ['ids'])

  constructor() {
    makeObservable<this, 'add'>(this, {ids: observableRef, add: action})
  }

  hydrateStore() {
    return this.persisted.hydrateStore()
  }

  async getViewedListings() {
    await this.hydrateStore()
    return this.ids
  }

  async addViewedListing(id: string) {
    await this.hydrateStore()
    this.add(id)
  }

  private add(id: string) {
    // Adding '1' to ['1', '2'] gives ['2', '1']. The array is replaced, not changed, because only
    // its reference is observed.
    this.ids = [...this.ids.filter(other => other !== id), id].slice(-KEPT)
  }
}
