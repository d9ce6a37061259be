/*
 * Registers the home page's texts: both English files are bundled, Thai is imported on demand, and
 * en-SG gives the typed keys.
 */
import {featureTexts} from '@/core/i18n/older/t'
import english from './en-SG.json'
import englishInThailand from './en-TH.json'

type HomeTexts = typeof english

declare module '@/core/i18n/older/TextKey' {
  interface OlderTexts extends HomeTexts {}
}

export const homeTexts = featureTexts({
  'en-SG': english,
  'en-TH': englishInThailand,
  'th-TH': () => import('./th-TH.json'),
})
