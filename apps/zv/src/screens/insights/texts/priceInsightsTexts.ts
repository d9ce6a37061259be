/*
 * Joins the texts of listings and insights into one set for English and Thai, and declares the
 * keys of the insights to the compiler.
 */
import {featureTexts} from '@/core/i18n/older/t'
import {joined} from '@/core/i18n/tables'
import insights from '@/core/insights/texts/en-SG.json'
import {type InsightTexts, insightTexts} from '@/core/insights/texts/insightTexts'
import listing from '@/core/listing/texts/en-SG.json'
import {listingTexts} from '@/core/listing/texts/listingTexts'

declare module '@/core/i18n/older/TextKey' {
  interface OlderTexts extends InsightTexts {}
}

/**
 * In English a key found in both tables takes its text from insights, which is spread last.
 */
export const priceInsightsTexts = featureTexts({
  'en-SG': {...listing, ...insights},
  'th-TH': joined(listingTexts.th, insightTexts.th),
})
