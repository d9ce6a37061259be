import {featureTexts} from '@/core/i18n/older/t'
import english from './en-SG.json'

type SectionTexts = typeof english

declare module '@/core/i18n/older/TextKey' {
  interface OlderTexts extends SectionTexts {}
}

export const sectionTexts = featureTexts({'en-SG': english, 'th-TH': () => import('./th-TH.json')})
