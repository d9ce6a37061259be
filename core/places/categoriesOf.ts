import type {Country} from '@/core/config/markets'
import {POI_CATEGORIES, type PoiCategory, SUPPORTED_CATEGORY, TRAIN_TYPES} from '@/core/places/poiCategories'

/** The kinds of places that a home has around it, in order. */
export function categoriesOf(country: Country, isCommercial?: boolean): PoiCategory[] {
  const offered = SUPPORTED_CATEGORY[country][isCommercial ? 'wdx' : 'zv']
  return POI_CATEGORIES.filter(({sectionKey}) => offered.includes(sectionKey)).map(({sectionKey, placesTypes}) => ({
    sectionKey,
    placesTypes: sectionKey === 'train' ? TRAIN_TYPES[country] : placesTypes,
  }))
}
