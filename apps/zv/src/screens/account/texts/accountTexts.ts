import {featureTexts} from '@/core/i18n/older/t'
import english from './en-SG.json'

type AccountTexts = typeof english

declare module '@/core/i18n/older/TextKey' {
  interface OlderTexts extends AccountTexts {}
}

export const accountTexts = featureTexts({'en-SG': english, 'th-TH': () => import('./th-TH.json')})
