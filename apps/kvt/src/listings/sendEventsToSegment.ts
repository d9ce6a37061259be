import {event} from '@kvt/analytics/event'
import {placeNamesAt} from '@kvt/search/searchParameters'
import type {Listing} from './Listing'
import {isNew} from './listingFacts'

/** Numbers go as such, but for "3+1" and "1 - 4". Where there is none, that is 0. */
function count(value?: string | number | null) {
  const text = String(value ?? 0)
  return /[+-]/.test(text) ? text : Number(text.replaceAll(',', ''))
}

type ListingEvent = 'PDP' | 'NPDP' | 'ListingClick' | 'Conversion'

/** Tells the product's own analytics that somebody has seen, pressed or contacted a home; only a contact has an `eventData`. */
export function sendEventsToSegment(name: ListingEvent, listing: Listing, eventData?: {action: string; leadGenType: string}) {
  const {id, channels, title, locationTitle, propertyType, prices, attributes} = listing
  event(name, {
    eventData,
    metaData: {
      channel: channels?.[0],
      locationLevel1: placeNamesAt([listing], 1, 10),
      locationLevel2: placeNamesAt([listing], 2, 20),
      locationLevel3: placeNamesAt([listing], 3, 50),
      locationLevel30: placeNamesAt([listing], 30),
      title: isNew(listing) ? title : locationTitle,
      listingId: id,
      propertyType: propertyType?.toLowerCase().replaceAll(/[\s/]/g, '-'),
      price: prices?.[0] && Math.max(prices[0].min ?? 0, prices[0].max ?? 0),
      builtUp: attributes?.builtUp,
      landArea: attributes?.landArea && count(attributes.landArea),
      bathroom: count(attributes?.bathroom),
      bedroom: count(attributes?.bedroom),
      carPark: count(attributes?.carPark),
      tenure: attributes?.tenure,
      furnishings: attributes?.furnishing,
    },
  })
}
