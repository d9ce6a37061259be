import type {PoiCategoryKey} from '@/core/places/poiCategories'

const categories: Record<PoiCategoryKey, string> = {
  saved_places: 'Saved places',
  train: 'Train',
  bus: 'Bus',
  school: 'Schools',
  shopping: 'Shopping',
  healthcare: 'Healthcare',
  food: 'Food & drinks',
  park: 'Parks',
  worship: 'Places of worship',
  bank: 'Bank',
  post_office: 'Post office',
}

/** How events name a category, whatever the language. */
export const getPoiCategoryLabel = (category: PoiCategoryKey) => categories[category]

/** What events tell of a saved place: never a name that the user has thought of. */
export function getSavedLocationType(name = '') {
  if (!name) return ''
  return ['Work', 'School', 'Friends and family'].includes(name) ? name : 'Other'
}
