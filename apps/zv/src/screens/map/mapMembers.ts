/*
 * Extends the members of `markMembers` with a set of viewed pins and a factory for map view
 * models. Each call makes a new model, but its repositories and `viewedPins` are taken from the
 * store, not made per map.
 */
import {observable} from 'mobx'
import {markMembers} from '@zv/actions/marks/markMembers'
import type {Size} from './camera'
import {MapSearchViewModel} from './MapSearchViewModel'

export const mapMembers = markMembers.with({viewedPins: () => observable.set<string>()}).with({
  /** Each map has a search of its own. */
  createMapSearchViewModel: store => (size: Size, hasList?: boolean) =>
    new MapSearchViewModel({
      listingHideRepository: store.listingHideRepository,
      viewedListingsRepository: store.viewedListingsRepository,
      appState: store.appState,
      mapsRepository: store.mapsRepository,
      listingsRepository: store.listingsRepository,
      viewedPins: store.viewedPins,
      size,
      hasList,
    }),
})
