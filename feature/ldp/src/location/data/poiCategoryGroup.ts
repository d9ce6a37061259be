import {type BuildProfile, marketOf} from '@/core/config/BuildProfile'
import {POI_CATEGORIES, type PoiCategoryKey, SUPPORTED_CATEGORY, TRAIN_TYPES} from '@/core/constants/places'

export interface PoiCategoryGroup {
  key: PoiCategoryKey
  /** The place types that it stands for. */
  type: readonly string[]
}

export const regionTrainType = (buildProfile: BuildProfile) => TRAIN_TYPES[marketOf(buildProfile)]

/** The kinds of places that a listing's page offers, in order. */
export function poiCategoryGroup({isCommercial, buildProfile}: {isCommercial?: boolean; buildProfile: BuildProfile}): PoiCategoryGroup[] {
  const offered = SUPPORTED_CATEGORY[marketOf(buildProfile)][isCommercial ? 'wdx' : 'zv']
  return POI_CATEGORIES.filter(({sectionKey}) => offered.includes(sectionKey)).map(({sectionKey: key, placesTypes}) => ({
    key,
    type: key === 'train' ? regionTrainType(buildProfile) : placesTypes,
  }))
}
