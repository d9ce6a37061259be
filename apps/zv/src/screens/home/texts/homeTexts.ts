import {featureTexts} from '@/core/i18n/older/t'
import type english from './en-SG.json'

type HomeTexts = typeof english

declare module '@/core/i18n/older/TextKey' {
  interface OlderTexts extends HomeTexts {}
}

export const homeTexts = featureTexts({
  'en-SG': () => import('./en-SG.json'),
  'en-TH': () => import('./en-TH.json'),
  'th-TH': () => import('./th-TH.json'),
})
