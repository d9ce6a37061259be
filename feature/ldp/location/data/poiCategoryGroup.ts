import {type BuildProfile, marketOf} from '@/core/config/BuildProfile'
import {categoriesOf} from '@/core/places/categoriesOf'
import {type PoiCategoryKey, TRAIN_TYPES} from '@/core/places/poiCategories'

export interface PoiCategoryGroup {
  key: PoiCategoryKey
  /** The place types that it stands for. */
  type: readonly string[]
}

export const regionTrainType = (buildProfile: BuildProfile) => TRAIN_TYPES[marketOf(buildProfile)]

/** The kinds of places that a listing's page offers, in order. */
export const poiCategoryGroup = ({isCommercial, buildProfile}: {isCommercial?: boolean; buildProfile: BuildProfile}): PoiCategoryGroup[] =>
  categoriesOf(marketOf(buildProfile), isCommercial).map(({sectionKey: key, placesTypes: type}) => ({key, type}))
