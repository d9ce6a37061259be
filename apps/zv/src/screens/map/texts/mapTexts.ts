/*
 * Registers the map's texts: English comes bundled and types the keys, Thai through a function.
 */
import {featureTexts} from '@/core/i18n/older/t'
import english from './en-SG.json'

type MapTexts = typeof english

declare module '@/core/i18n/older/TextKey' {
  interface OlderTexts extends MapTexts {}
}

export const mapTexts = featureTexts({
  'en-SG': english,
  'th-TH': () => import('./th-TH.json'),
})
