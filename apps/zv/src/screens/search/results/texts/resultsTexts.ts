import {featureTexts} from '@/core/i18n/older/t'
import type english from './en-SG.json'

type ResultsTexts = typeof english

declare module '@/core/i18n/older/TextKey' {
  interface OlderTexts extends ResultsTexts {}
}

export const resultsTexts = featureTexts({
  'en-SG': () => import('./en-SG.json'),
  'th-TH': () => import('./th-TH.json'),
})
