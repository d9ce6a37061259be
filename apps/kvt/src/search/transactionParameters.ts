import type {LocationType, TransactionSearch} from './TransactionSearch'

/** Nothing at both ends is a dash by itself. */
const between = (min: number | null, max: number | null) => `${min || ''}-${max || ''}`

/** A search for past sales, as events tell of it. */
export function transactionParameters({locationId, locationType, within, name, text = name, propertyConfig}: TransactionSearch) {
  const {minLandArea, maxLandArea, minBuiltUpSize, maxBuiltUpSize, minPrice, maxPrice, ...config} = propertyConfig
  const idOf = (type: LocationType) => (type === locationType ? locationId : (within?.[type] ?? ''))
  return {
    transaction_bedroom: config.minBedrooms ?? '-',
    transaction_land_area_range: between(minLandArea, maxLandArea),
    transaction_build_up_range: between(minBuiltUpSize, maxBuiltUpSize),
    transaction_location_level_1_id: idOf('STATE'),
    transaction_location_level_2_id: idOf('CITY'),
    transaction_location_level_3_id: idOf('PROPERTY_NAME'),
    transaction_location_level_4_id: idOf('TOWNSHIP'),
    transaction_price_range: between(minPrice, maxPrice),
    transaction_property_category_type: config.propertyCategoryType.toLowerCase(),
    transaction_property_category_sub_type: config.buildingTypeGroupSlug ?? '-',
    transaction_query: text,
    transaction_storeys: config.floors ?? '-',
    transaction_tenure: config.tenure?.toLowerCase() ?? '-',
  }
}
