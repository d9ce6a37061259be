import type {Country} from '@/core/config/markets'
import type {TextKey} from '@/core/i18n/older/TextKey'

/** What a saved place is to the user. */
export const LocationType = {Work: 'WORK', School: 'SCHOOL', Family: 'FAMILY', Others: 'OTHER'} as const
export type LocationType = (typeof LocationType)[keyof typeof LocationType]

export const SavedLocationType: readonly {code: LocationType; description: TextKey}[] = [
  {code: 'WORK', description: 'work'},
  {code: 'SCHOOL', description: 'school'},
  {code: 'FAMILY', description: 'friends_and_family'},
  {code: 'OTHER', description: 'other'},
]

/** Id and type of the central business district. */
export const CBD_TYPE = 'CBD'

const singaporeCbd = {
  recordId: CBD_TYPE,
  placeId: CBD_TYPE,
  name: 'CBD',
  address: 'Raffles Places',
  latitude: 1.284067,
  longitude: 103.851459,
}

/** A saved place that every user has. */
export const CBD_LOCATION: Record<Country, typeof singaporeCbd | undefined> = {sg: singaporeCbd, my: undefined, th: undefined}
