import type {FiltersModel} from '@kvt/search/FiltersModel'

/** How many filters are on that have no button of their own above the results. */
export function moreFilterCount({bedroomRange, bathroomRange, carParkRange, landSizeRange, furnishing, tenure, roomType}: FiltersModel) {
  const ranges = [bedroomRange, bathroomRange, carParkRange, landSizeRange].filter(({min, max}) => min || max)
  return ranges.length + [furnishing, tenure, roomType].filter(Boolean).length
}
