import {searchFilterScreen as screen} from './tables/search'

/** The keys alone: this is part of what the app starts with. */
type IdTable = Readonly<Record<string, keyof typeof screen>>

const expandables: IdTable = {
  minprice: 'priceDropDown',
  maxprice: 'priceDropDown',
  beds: 'bedroomDropDown',
  baths: 'bathroomDropDown',
  minsize: 'floorSizeDropDown',
  maxsize: 'floorSizeDropDown',
  minPricePerArea: 'psfDropDown',
  maxPricePerArea: 'psfDropDown',
  tenure: 'tenureDropDown',
  mintop: 'buildYearDropDown',
  maxtop: 'buildYearDropDown',
  property_type: 'propertyTypeDropDown',
  floorLevel: 'floorLevelDropDown',
  floor_level: 'floorLevelDropDown',
  freetext: 'keywordsDropDown',
  keyword: 'keywordsDropDown',
  listingFeatures: 'listingFeatureDropDown',
  listing_posted: 'listedOnDropDown',
  furnishing: 'furnishingDropDown',
}

const fields: IdTable = {
  freetext: 'keywordTextBox',
  keyword: 'keywordTextBox',
  newProject: 'newProjectRadio',
  location: 'searchTextBox',
}

const dropdowns: IdTable = {
  minPricePerArea: 'psfMin',
  maxPricePerArea: 'psfMax',
  mintop: 'buildYearMin',
  maxtop: 'buildYearMax',
  minprice: 'priceMin',
  maxprice: 'priceMax',
  minsize: 'floorSizeMin',
  maxsize: 'floorSizeMax',
}

const quickFilters: IdTable = {
  property_type: 'propertyTypeFilter',
  sort: 'sortFilter',
  filter: 'moreFilter',
  minprice: 'priceFilter',
  maxprice: 'priceFilter',
  beds: 'bedroomsFilter',
}

const lookUp = (table: IdTable) => (attributeId: string) => (Object.hasOwn(table, attributeId) ? screen[table[attributeId]] : undefined)

/** A filter's row that opens on the full filter screen. */
export const getFilterExpandableId = lookUp(expandables)
/** The input inside a row. */
export const getFilterFieldId = lookUp(fields)
/** The minimum or maximum picker of a range. */
export const getFilterDropdownId = lookUp(dropdowns)
/** A button of the quick-filter bar. */
export const getQuickFilterId = lookUp(quickFilters)

export function getFilterFieldOptionsId(baseId: string, count: number): string[] {
  if (count <= 0) return [baseId]
  return Array.from({length: count}, (_, index) => `${baseId}-${index}`)
}
