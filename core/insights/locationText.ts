import type {AnyListing, ListingFacts} from '@/core/listing/ListingFacts'
import {capitalizeEveryWord} from '@/core/text/words'
import type {Say} from './texts/insightTexts'

/** How far around a home the service had to look for transactions, as it says itself, and what that place is called. */
const places: Partial<Record<string, keyof ListingFacts>> = {
  propertyIdZorva: 'propertyName',
  projectName: 'propertyName',
  postcode: 'postalCode',
  streetName: 'streetName1',
  hdbEstateName: 'hdbEstateText',
  districtCode: 'districtText',
  city: 'districtText',
  projectName_area: 'areaText',
}

const ownLevels = ['propertyIdZorva', 'projectName', 'postcode']

/** Where too little changed hands in the place itself, others are told of. */
export const isWider = (level?: string) => level !== undefined && !ownLevels.includes(level)

/** "in Amber Park"; empty where nobody knows the place. */
export function mapFilterLevelToText(listing: AnyListing, level: string | undefined, say: Say): string {
  const place = places[level ?? '']
  const name = place && (listing as ListingFacts)[place]
  if (!name) return ''
  return say(level === 'streetName' ? 'past_transactions.on_location' : 'past_transactions.in_location', {
    // Whoever wrote "Verano on Alexandra" meant it so.
    name: /\p{Lu}/u.test(String(name)) ? name : capitalizeEveryWord(String(name)),
  })
}
