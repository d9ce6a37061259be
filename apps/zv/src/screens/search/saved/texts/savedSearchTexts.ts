/*
 * Bundles the English texts, loads the Thai ones on demand, and makes the English keys known to
 * the type checker.
 */
import {featureTexts} from '@/core/i18n/older/t'
import english from './en-SG.json'

type SavedSearchTexts = typeof english

declare module '@/core/i18n/older/TextKey' {
  interface OlderTexts extends SavedSearchTexts {}
}

export const savedSearchTexts = featureTexts({'en-SG': english, 'th-TH': () => import('./th-TH.json')})
