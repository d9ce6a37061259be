import {event} from '@kvt/analytics/event'
import {sortCodes} from './buildQueryParameters'
import {propertyTypeTitle} from './filterOptions'
import type {Search} from './Search'
import {placeNamesAt} from './searchParameters'

/** Reports have a column for each, also where a search has no such target. */
const noTarget = {
  eventTarget: null,
  property: null,
  propertyId: null,
  developerId: null,
  developer: null,
  developmentId: null,
  development: null,
  poiCategory: null,
  poiSubType: null,
  poiName: null,
  poiId: null,
}

function targetOf({type, suggestion, developer}: Search) {
  const [first] = suggestion
  switch (type) {
    case 'poi':
      return {
        eventTarget: 'Train Stations',
        poiCategory: 'transportation',
        poiSubType: suggestion.map(({subtitle}) => subtitle),
        poiName: suggestion.map(({title}) => title),
        poiId: suggestion.map(({id}) => Number(id) || id),
      }
    case 'place':
      return first?.type === 'property'
        ? {eventTarget: 'Buildings', property: first.title, propertyId: first.id}
        : {eventTarget: 'Locations'}
    case 'developer':
      return {eventTarget: 'Developers', developerId: developer?.developerId, developer: developer?.title}
    case 'development':
      return {eventTarget: 'New Development', developmentId: first?.id, development: first?.title}
    default:
      return {}
  }
}

const count = (text?: string | null) => (text == null ? null : Number(text))

/** Whenever people start or change a search. */
export function sendSearchEventsToSegment(search: Search, isNavigateFromSearchResults: boolean) {
  const {filters, suggestion, sortOrder, customText} = search
  event('Search', {
    eventData: {
      channel: filters.channel === 'buy' ? 'sale' : 'rent',
      locationLevel1: placeNamesAt(suggestion, 1, 10),
      locationLevel2: placeNamesAt(suggestion, 2, 20),
      locationLevel3: placeNamesAt(suggestion, 3, 50),
      locationLevel30: placeNamesAt(suggestion, 30),
      ...noTarget,
      ...targetOf(search),
      propertyTypes: propertyTypeTitle(filters.propertyTypes)
        ?.toLowerCase()
        .replaceAll(/[^a-z\d.]+/g, '-'),
      listingType: filters.microChannelCombination ?? undefined,
      minPrice: filters.priceRange.min ?? null,
      maxPrice: filters.priceRange.max ?? null,
      minBuiltUp: filters.builtupSizeRange.min ?? null,
      maxBuiltUp: filters.builtupSizeRange.max ?? null,
      minBedroom: count(filters.bedroomRange.min),
      maxBedroom: count(filters.bedroomRange.max),
      roomType: filters.roomType,
      sortBy: (sortOrder && sortCodes[sortOrder]) ?? null,
      customText: customText || null,
      minBathroom: count(filters.bathroomRange.min),
      furnishings: filters.furnishing,
      tenures: filters.tenure,
      eventSource: isNavigateFromSearchResults ? 'srp' : 'hp',
    },
  })
}
