/*
 * Registers the texts for links, with Thai behind a dynamic import, and types their keys.
 */
import {featureTexts} from '@/core/i18n/older/t'
import english from './en-SG.json'

type LinkTexts = typeof english

declare module '@/core/i18n/older/TextKey' {
  interface OlderTexts extends LinkTexts {}
}

export const linkTexts = featureTexts({'en-SG': english, 'th-TH': () => import('./th-TH.json')})
