/*
 * Offers the English texts at once and the Thai ones behind a dynamic import; the English file
 * also types the keys.
 */
import {featureTexts} from '@/core/i18n/older/t'
import english from './en-SG.json'

type SavedTexts = typeof english

declare module '@/core/i18n/older/TextKey' {
  interface OlderTexts extends SavedTexts {}
}

export const savedTexts = featureTexts({'en-SG': english, 'th-TH': () => import('./th-TH.json')})
