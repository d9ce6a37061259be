import {kebabCase} from '@/core/text/words'
import type {Range} from './FiltersModel'
import type {Search, Suggestion} from './Search'

/** What the searched places are called at a level, or at the one that stands for it in newer places. */
export function placeNamesAt(suggestions: readonly Pick<Suggestion, 'multilanguagePlace'>[], level: number, newerLevel = level): string[] {
  return suggestions.flatMap(({multilanguagePlace}) => {
    const names = multilanguagePlace?.enGB
    return names?.[`level${level}`] || names?.[`level${newerLevel}`] || []
  })
}

const between = (name: string, {min, max}: Range<unknown>) => ({[`${name}_min`]: String(min ?? ''), [`${name}_max`]: String(max ?? '')})

const joined = (list: readonly (string | undefined)[]) => list.map(text => text ?? '').join(',')

/** A search, as events tell of it. */
export function searchParameters(search: Search) {
  const {filters, place, poi, customText, sortOrder, suggestion} = search
  const levelOf = (...levels: [number, number?]) =>
    placeNamesAt(suggestion, ...levels)
      .map(kebabCase)
      .join(',')
  const stations = poi.length ? suggestion : []
  return {
    listing_search_query: JSON.stringify({...search, channel: filters.channel}),
    listing_search_channel: filters.channel,
    listing_search_page_size: '20',
    listing_search_page_number: '1',
    listing_search_sort_by: sortOrder ?? '',
    listing_search_filters_property_types: filters.propertyTypes ?? 'residential',
    listing_search_filters_tenures: filters.tenure ?? '',
    listing_search_filters_furnishings: filters.furnishing ?? '',
    listing_search_filters_markets: 'Local',
    listing_search_filters_location: place.map(({title}) => kebabCase(title ?? '')).join(',') || (customText ?? ''),
    listing_search_filters_location_level_1: levelOf(1, 10),
    listing_search_filters_location_level_2: levelOf(2, 20),
    listing_search_filters_location_level_3: levelOf(3, 50),
    listing_search_filters_location_level_30: levelOf(30),
    listing_search_filters_directions: '',
    listing_search_filters_facilities: '',
    ...between('listing_search_filters_floor_range', {}),
    ...between('listing_search_filters_price_range', filters.priceRange),
    ...between('listing_search_saleable_area', filters.builtupSizeRange),
    ...between('listing_search_filters_gross_area', filters.landSizeRange),
    ...between('listing_search_bedroom_range', filters.bedroomRange),
    ...between('listing_search_bathroom_range', filters.bathroomRange),
    ...between('listing_search_carpark_range', filters.carParkRange),
    listing_search_room_type: filters.roomType ?? '',
    listing_search_filters_listing_types: filters.microChannelCombination ?? '',
    listing_search_filters_is_sold_or_rented: filters.transactedIncluded ? 'Yes' : '',
    poi_id: joined(stations.map(({id}) => id)),
    poi_name: joined(stations.map(({title}) => title)),
    poi_sub_type: joined(stations.map(({subtitle}) => subtitle)),
    poi_category: joined(stations.map(() => 'transportation')),
  }
}
