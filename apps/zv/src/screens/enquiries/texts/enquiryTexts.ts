import {featureTexts} from '@/core/i18n/older/t'
import english from './en-SG.json'

type EnquiryTexts = typeof english

declare module '@/core/i18n/older/TextKey' {
  interface OlderTexts extends EnquiryTexts {}
}

export const enquiryTexts = featureTexts({'en-SG': english, 'th-TH': () => import('./th-TH.json')})
