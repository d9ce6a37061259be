import {type FiltersModel, isRoomSearch, type Range} from './FiltersModel'
import type {Search, SortOrder} from './Search'

/** What the service calls the orders; its own has no name. */
export const sortCodes: Partial<Record<SortOrder, string>> = {
  mostRecent: 'posted-desc',
  highestPrice: 'price-desc',
  lowestPrice: 'price-asc',
  largestBuiltupSize: 'builtup-desc',
  smallestBuiltupSize: 'builtup-asc',
  largestSaleableArea: 'builtup-desc',
  smallestSaleableArea: 'builtup-asc',
  mostPopular: 'popular',
}

const channelsToBuy = {combined: ['sale', 'new'], subsale: ['sale'], new: ['new'], auction: ['sale']}

const buildChannels = ({channel, microChannelCombination}: FiltersModel): string[] =>
  channel === 'rent' ? ['rent'] : channelsToBuy[microChannelCombination ?? 'subsale']

/** New projects tell it by digits. */
const tenuresOfNew: Record<string, string> = {F: '1', L: '2', M: '3'}

const isOpen = ({min, max}: Range<unknown>) => min == null && max == null
const range = <Value>(value: Range<Value>) => (isOpen(value) ? undefined : value)

/** The `ListingFilter` of the service; what is undefined isn't sent. */
const buildFiltersQueryParameter = (filters: FiltersModel) => ({
  propertyTypes: filters.propertyTypes ? [filters.propertyTypes] : undefined,
  priceRange: range(filters.priceRange),
  builtupSizeRange: range(filters.builtupSizeRange),
  landSizeRange: range(filters.landSizeRange),
  bedroomRange: range(filters.bedroomRange),
  bathroomRange: range(filters.bathroomRange),
  carParkRange: range(filters.carParkRange),
  roomType: filters.roomType ?? undefined,
  furnishing: filters.furnishing ?? undefined,
  floorZone: filters.floorZone ?? undefined,
  transactedIncluded: filters.transactedIncluded || undefined,
  tenure: (filters.microChannelCombination === 'new' && tenuresOfNew[filters.tenure ?? '']) || (filters.tenure ?? undefined),
  rentalType: isRoomSearch(filters) ? 'ROOM' : undefined,
  auction: (filters.channel === 'buy' && filters.microChannelCombination === 'auction') || undefined,
})

/** How far from a station homes still count as near it, in kilometres. */
const STATION_DISTANCE = 3

function targetOf({type, customText, place, global, developer, poi}: Search, lsotEnabled: boolean) {
  const placeIds = place.map(({placeId}) => placeId)
  switch (type) {
    case 'customText':
      return {customTexts: [customText ?? ''], nanoIds: lsotEnabled ? placeIds : undefined}
    case 'place':
      return lsotEnabled ? {nanoIds: placeIds} : {placeIds}
    case 'global':
      return {globalIds: global?.globalId ? [global.globalId] : []}
    case 'developer':
      return {developerId: developer?.developerId, organisationId: developer?.organisationId}
    case 'poi':
      return {poiIds: poi.map(({poiId}) => poiId), distance: STATION_DISTANCE}
    case 'development':
      return {}
  }
}

/** The variables of the listing search. Newer services know places by other ids, which `lsotEnabled` tells. */
export const buildQueryParameters = (search: Search, lsotEnabled: boolean) => ({
  channels: buildChannels(search.filters),
  ...targetOf(search, lsotEnabled),
  sortBy: sortCodes[search.sortOrder ?? 'default'],
  filters: buildFiltersQueryParameter(search.filters),
})
