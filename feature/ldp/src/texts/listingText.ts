import type {RenterProfileTexts} from '@/core/account/texts/renterProfileTexts'
import {t} from '@/core/i18n/modular/t'
import type {KeyOf, TextParams} from '@/core/i18n/tables'
import type {ListingTexts} from '@/core/listing/texts/listingTexts'
import type {PlacesTexts} from '@/core/places/texts/placesTexts'
import type texts from './en.json'

export const NAMESPACE = 'ListingDetail'

export type ListingTextKey = KeyOf<typeof texts & ListingTexts & PlacesTexts & RenterProfileTexts>

export const listingText = (key: ListingTextKey, params?: TextParams) => t(key, {...params, ns: NAMESPACE})
