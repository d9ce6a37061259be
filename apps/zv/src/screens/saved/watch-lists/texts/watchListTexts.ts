/*
 * Registers the watch list texts, English at once and Thai through a dynamic import; the English
 * keys extend the app's text keys.
 */
import {featureTexts} from '@/core/i18n/older/t'
import english from './en-SG.json'

type WatchListTexts = typeof english

declare module '@/core/i18n/older/TextKey' {
  interface OlderTexts extends WatchListTexts {}
}

export const watchListTexts = featureTexts({'en-SG': english, 'th-TH': () => import('./th-TH.json')})
