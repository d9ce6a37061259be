/*
 * Registers the shared renter profile texts for this app and adds their keys to the typed ones.
 */
import english from '@/core/account/texts/en-SG.json'
import {renterProfileTexts, type RenterProfileTexts} from '@/core/account/texts/renterProfileTexts'
import {featureTexts} from '@/core/i18n/older/t'

declare module '@/core/i18n/older/TextKey' {
  interface OlderTexts extends RenterProfileTexts {}
}

export const renterTexts = featureTexts({'en-SG': english, 'th-TH': renterProfileTexts.th})
