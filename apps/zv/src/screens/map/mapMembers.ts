import {observable} from 'mobx'
import {listingMembers} from '@zv/listings/listingMembers'
import {withoutSavedItems} from '../search/results/withoutSavedItems'
import {MapSearchViewModel} from './MapSearchViewModel'
import type {Size} from './camera'

export const mapMembers = listingMembers.with({viewedPins: () => observable.set<string>()}).with({
  /** Each map has a search of its own. */
  createMapSearchViewModel: store => (size: Size) =>
    new MapSearchViewModel({
      ...withoutSavedItems,
      appState: store.appState,
      mapsRepository: store.mapsRepository,
      listingsRepository: store.listingsRepository,
      viewedPins: store.viewedPins,
      size,
    }),
})
