import type {KeyOf} from '../tables'
import type shared from './tables/en-SG.json'

type SharedTexts = typeof shared

/**
 * Every text of the older layer. A feature adds its own beside its screens:
 *
 *   import english from './en-SG.json'
 *   type HomeTexts = typeof english
 *   declare module '@/core/i18n/older/TextKey' {
 *     interface OlderTexts extends HomeTexts {}
 *   }
 *   export const homeTexts = featureTexts({'en-SG': english, 'th-TH': () => import('./th-TH.json')})
 */
export interface OlderTexts extends SharedTexts {}

export type TextKey = KeyOf<OlderTexts>
