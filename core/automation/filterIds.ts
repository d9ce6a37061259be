import {searchFilterScreen as screen} from './tables/search'

type IdTable = Readonly<Record<string, string | undefined>>

const expandables: IdTable = {
  minprice: screen.priceDropDown,
  maxprice: screen.priceDropDown,
  beds: screen.bedroomDropDown,
  baths: screen.bathroomDropDown,
  minsize: screen.floorSizeDropDown,
  maxsize: screen.floorSizeDropDown,
  minPricePerArea: screen.psfDropDown,
  maxPricePerArea: screen.psfDropDown,
  tenure: screen.tenureDropDown,
  mintop: screen.buildYearDropDown,
  maxtop: screen.buildYearDropDown,
  property_type: screen.propertyTypeDropDown,
  floorLevel: screen.floorLevelDropDown,
  floor_level: screen.floorLevelDropDown,
  freetext: screen.keywordsDropDown,
  keyword: screen.keywordsDropDown,
  listingFeatures: screen.listingFeatureDropDown,
  listing_posted: screen.listedOnDropDown,
  furnishing: screen.furnishingDropDown,
}

const fields: IdTable = {
  freetext: screen.keywordTextBox,
  keyword: screen.keywordTextBox,
  newProject: screen.newProjectRadio,
  location: screen.searchTextBox,
}

const dropdowns: IdTable = {
  minPricePerArea: screen.psfMin,
  maxPricePerArea: screen.psfMax,
  mintop: screen.buildYearMin,
  maxtop: screen.buildYearMax,
  minprice: screen.priceMin,
  maxprice: screen.priceMax,
  minsize: screen.floorSizeMin,
  maxsize: screen.floorSizeMax,
}

const quickFilters: IdTable = {
  property_type: screen.propertyTypeFilter,
  sort: screen.sortFilter,
  filter: screen.moreFilter,
  minprice: screen.priceFilter,
  maxprice: screen.priceFilter,
  beds: screen.bedroomsFilter,
}

const lookUp = (table: IdTable) => (attributeId: string) => (Object.hasOwn(table, attributeId) ? table[attributeId] : undefined)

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
