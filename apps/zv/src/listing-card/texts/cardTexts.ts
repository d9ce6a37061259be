import {featureTexts} from '@/core/i18n/older/t'
import {joined} from '@/core/i18n/tables'
import listingEnglish from '@/core/listing/texts/en-SG.json'
import {listingTexts, type ListingTexts} from '@/core/listing/texts/listingTexts'
import english from './en-SG.json'

type CardTexts = typeof english & ListingTexts

declare module '@/core/i18n/older/TextKey' {
  interface OlderTexts extends CardTexts {}
}

/** A screen that shows cards waits for these before its first frame. */
export const cardTexts = featureTexts({
  'en-SG': {...listingEnglish, ...english},
  'th-TH': joined(listingTexts.th, () => import('./th-TH.json')),
})
