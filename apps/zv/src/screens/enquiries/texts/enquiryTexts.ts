import renterEnglish from '@/core/account/texts/en-SG.json'
import {renterProfileTexts, type RenterProfileTexts} from '@/core/account/texts/renterProfileTexts'
import {featureTexts} from '@/core/i18n/older/t'
import {joined} from '@/core/i18n/tables'
import english from './en-SG.json'

type EnquiryTexts = typeof english & RenterProfileTexts

declare module '@/core/i18n/older/TextKey' {
  interface OlderTexts extends EnquiryTexts {}
}

export const enquiryTexts = featureTexts({
  'en-SG': {...renterEnglish, ...english},
  'th-TH': joined(renterProfileTexts.th, () => import('./th-TH.json')),
})
