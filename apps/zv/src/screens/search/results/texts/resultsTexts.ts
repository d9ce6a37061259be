/*
 * Registers the results texts, English at once and Thai when it is needed, with keys typed from
 * the English file.
 */
import {featureTexts} from '@/core/i18n/older/t'
import english from './en-SG.json'

type ResultsTexts = typeof english

declare module '@/core/i18n/older/TextKey' {
  interface OlderTexts extends ResultsTexts {}
}

export const resultsTexts = featureTexts({
  'en-SG': english,
  'th-TH': () => import('./th-TH.json'),
})
