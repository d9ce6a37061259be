/*
 * Bundles the English texts, imports the Thai ones on demand, and types the keys after the English
 * file.
 */
import {featureTexts} from '@/core/i18n/older/t'
import english from './en-SG.json'

type LoginTexts = typeof english

declare module '@/core/i18n/older/TextKey' {
  interface OlderTexts extends LoginTexts {}
}

export const loginTexts = featureTexts({'en-SG': english, 'th-TH': () => import('./th-TH.json')})
