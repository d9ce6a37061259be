/*
 * Makes the help texts loadable and their keys known to the compiler; English is bundled, Thai is
 * imported on demand.
 */
import {featureTexts} from '@/core/i18n/older/t'
import english from './en-SG.json'

type HelpTexts = typeof english

declare module '@/core/i18n/older/TextKey' {
  interface OlderTexts extends HelpTexts {}
}

export const helpTexts = featureTexts({'en-SG': english, 'th-TH': () => import('./th-TH.json')})
