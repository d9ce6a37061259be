/*
 * Makes texts of the English table and adds its keys to OlderTexts, so the compiler knows them.
 */
import {singaporeTexts} from '@/core/i18n/older/t'
import english from './en-SG.json'

type ProjectInsightTexts = typeof english

declare module '@/core/i18n/older/TextKey' {
  interface OlderTexts extends ProjectInsightTexts {}
}

export const projectInsightTexts = singaporeTexts(english)
