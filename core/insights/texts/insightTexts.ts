import type {KeyOf, TextParams} from '@/core/i18n/tables'
import type {ListingTexts} from '@/core/listing/texts/listingTexts'
import type english from './en-SG.json'

/** What both layers say of past transactions and of how a price stands. Each joins these tables to its own. */
export const insightTexts = {en: () => import('./en-SG.json'), th: () => import('./th-TH.json')}

export type InsightTexts = typeof english

/** The text lookup of either layer, which both know the market's currency. */
export type Say = (key: KeyOf<InsightTexts & ListingTexts> | 'currency_sign', params?: TextParams) => string
