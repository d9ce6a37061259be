import {featureTexts} from '@/core/i18n/older/t'
import type english from './en-SG.json'

type CardTexts = typeof english

declare module '@/core/i18n/older/TextKey' {
  interface OlderTexts extends CardTexts {}
}

/** A screen that shows cards waits for these before its first frame. */
export const cardTexts = featureTexts({'en-SG': () => import('./en-SG.json'), 'th-TH': () => import('./th-TH.json')})
