/*
 * Adds the keys of the English enquirer texts to `OlderTexts`, and passes the texts to
 * `singaporeTexts`.
 */
import {singaporeTexts} from '@/core/i18n/older/t'
import english from './en-SG.json'

type EnquirerTexts = typeof english

declare module '@/core/i18n/older/TextKey' {
  interface OlderTexts extends EnquirerTexts {}
}

export const enquirerTexts = singaporeTexts(english)
