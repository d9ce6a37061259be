import {featureTexts} from '@/core/i18n/older/t'
import type english from './en-SG.json'

type NavigationTexts = typeof english

declare module '@/core/i18n/older/TextKey' {
  interface OlderTexts extends NavigationTexts {}
}

export const navigationTexts = featureTexts({
  'en-SG': () => import('./en-SG.json'),
  'en-MY': () => import('./en-MY.json'),
  'en-TH': () => import('./en-TH.json'),
  'th-TH': () => import('./th-TH.json'),
})
