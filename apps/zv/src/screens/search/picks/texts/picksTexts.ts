import {featureTexts} from '@/core/i18n/older/t'
import english from './en-SG.json'

type PicksTexts = typeof english

declare module '@/core/i18n/older/TextKey' {
  interface OlderTexts extends PicksTexts {}
}

export const picksTexts = featureTexts({'en-SG': english, 'th-TH': () => import('./th-TH.json')})
