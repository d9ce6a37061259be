import type {PoiCategoryKey} from '@/core/places/poiCategories'

type SearchedKey = Exclude<PoiCategoryKey, 'saved_places'>

/** Says that there are no places of a category. */
export const getEmptyText = (category: SearchedKey) =>
  category === 'healthcare' ? 'empty_hospital_poi' : (`empty_${category}_poi` as const)
