/*
 * Adds a selected place and a traffic switch to the nearby view model. Both change in actions
 * only, so observers follow them.
 */
import {action, makeObservable, observable} from 'mobx'
import type {PoiCategoryKey} from '@/core/places/poiCategories'
import type {MapPoiService} from './MapPoiService'
import {NearbyViewModel} from './NearbyViewModel'

/** Shows what is around a home on a map. */
export class AmenitiesViewModel extends NearbyViewModel {
  selectedAmenityId: string | null = null
  showTraffic = false

  constructor(dependencies: {mapPoiService: MapPoiService}) {
    super(dependencies)
    makeObservable(this, {selectedAmenityId: observable, showTraffic: observable, setSelectedAmenityId: action, toggleShowTraffic: action})
  }

  setSelectedAmenityId(id: string | null) {
    this.selectedAmenityId = id
  }

  toggleShowTraffic() {
    this.showTraffic = !this.showTraffic
  }

  /**
   * A place belongs to the category it was picked in, so switching lets go of it; otherwise its id
   * would outlive the places shown.
   */
  override selectCategory(key: PoiCategoryKey) {
    super.selectCategory(key)
    this.setSelectedAmenityId(null)
  }
}
