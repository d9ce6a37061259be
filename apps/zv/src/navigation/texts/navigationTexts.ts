import {featureTexts} from '@/core/i18n/older/t'
import englishInMalaysia from './en-MY.json'
import english from './en-SG.json'
import englishInThailand from './en-TH.json'

type NavigationTexts = typeof english

declare module '@/core/i18n/older/TextKey' {
  interface OlderTexts extends NavigationTexts {}
}

export const navigationTexts = featureTexts({
  'en-SG': english,
  'en-MY': englishInMalaysia,
  'en-TH': englishInThailand,
  'th-TH': () => import('./th-TH.json'),
})
