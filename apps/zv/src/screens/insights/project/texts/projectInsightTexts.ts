import {featureTexts} from '@/core/i18n/older/t'
import english from './en-SG.json'

type ProjectInsightTexts = typeof english

declare module '@/core/i18n/older/TextKey' {
  interface OlderTexts extends ProjectInsightTexts {}
}

/** Only Singapore tells so much of its projects, in English. */
export const projectInsightTexts = featureTexts({'en-SG': english, 'th-TH': async () => ({default: english})})
