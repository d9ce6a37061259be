/*
 * Gathers the texts that a card needs, its own and those of the contact actions and marks, behind
 * one `load` that waits for all three. English and Malaysian texts are imported directly, while
 * the card's Thai file is imported on demand.
 */
import {once} from '@/core/async/once'
import {featureTexts} from '@/core/i18n/older/t'
import {joined} from '@/core/i18n/tables'
import listingMalaysian from '@/core/listing/texts/en-MY.json'
import listingEnglish from '@/core/listing/texts/en-SG.json'
import {listingTexts, type ListingTexts} from '@/core/listing/texts/listingTexts'
import {contactTexts} from '@zv/actions/contact/texts/contactTexts'
import {markTexts} from '@zv/actions/marks/texts/markTexts'
import english from './en-SG.json'

type CardTexts = typeof english & ListingTexts

/**
 * Adds the keys of these texts to the shared interface by declaration merging.
 */
declare module '@/core/i18n/older/TextKey' {
  interface OlderTexts extends CardTexts {}
}

const ownTexts = featureTexts({
  'en-SG': {...listingEnglish, ...english},
  'en-MY': listingMalaysian,
  'th-TH': joined(listingTexts.th, () => import('./th-TH.json')),
})

/** A screen that shows cards waits for these before its first frame. */
export const cardTexts = {load: once(() => Promise.all([ownTexts.load(), contactTexts.load(), markTexts.load()]))}
