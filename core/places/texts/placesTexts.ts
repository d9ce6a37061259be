import type {KeyOf, TextParams} from '@/core/i18n/tables'
import type english from './en-SG.json'

/** What both layers say of places around a home and of the user's own. Each joins these tables to its own. */
export const placesTexts = {en: () => import('./en-SG.json'), th: () => import('./th-TH.json')}

export type PlacesTexts = typeof english

/** Words that each layer has already. */
type CommonKey = 'address' | 'back' | 'friends_and_family' | 'name' | 'other' | 'school' | 'work'

/** The text lookup of either layer. */
export type Say = (key: KeyOf<PlacesTexts> | CommonKey, params?: TextParams) => string
