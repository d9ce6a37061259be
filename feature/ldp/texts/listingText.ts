/*
 * Looks up the listing page's texts, with keys checked against all the tables that it draws on.
 */
import type {RenterProfileTexts} from '@/core/account/texts/renterProfileTexts'
import type {AgentFactTexts} from '@/core/agent/texts/agentFactTexts'
import {t} from '@/core/i18n/modular/t'
import type {KeyOf, TextParams} from '@/core/i18n/tables'
import type {InsightTexts, Say} from '@/core/insights/texts/insightTexts'
import type {ListingTexts} from '@/core/listing/texts/listingTexts'
import type {PlacesTexts} from '@/core/places/texts/placesTexts'
import type texts from './en.json'

export const NAMESPACE = 'ListingDetail'

/**
 * The tables are intersected so that a key of any one of them is accepted.
 */
export type ListingTextKey = KeyOf<typeof texts & ListingTexts & PlacesTexts & RenterProfileTexts & InsightTexts & AgentFactTexts>

/**
 * The namespace comes after the spread, so no parameter called `ns` can replace it.
 */
export const listingText = (key: ListingTextKey, params?: TextParams) => t(key, {...params, ns: NAMESPACE})

/** The lookup for what the app says of prices elsewhere, too. */
export const insightText: Say = (key, params) => (key === 'currency_sign' ? t('common:currency_sign') : listingText(key, params))
