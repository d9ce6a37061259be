/*
 * Registers the marks' texts: English is bundled, Thai is imported dynamically, and English
 * supplies the keys.
 */
import {featureTexts} from '@/core/i18n/older/t'
import english from './en-SG.json'

type MarkTexts = typeof english

declare module '@/core/i18n/older/TextKey' {
  interface OlderTexts extends MarkTexts {}
}

export const markTexts = featureTexts({'en-SG': english, 'th-TH': () => import('./th-TH.json')})
