import type {PoiCategoryKey} from '@/core/places/poiCategories'
import type {MapPoiService} from './MapPoiService'

/** Lists what is around a home, one category at a time. */
export class NearbyViewModel {
  readonly mapPoiService: MapPoiService

  constructor({mapPoiService}: {mapPoiService: MapPoiService}) {
    this.mapPoiService = mapPoiService
  }

  selectCategory(key: PoiCategoryKey) {
    const {tabCategories} = this.mapPoiService
    this.mapPoiService.setSelectedTabIndex(tabCategories.findIndex(({sectionKey}) => sectionKey === key))
  }
}
