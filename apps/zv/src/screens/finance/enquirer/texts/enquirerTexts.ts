import {featureTexts} from '@/core/i18n/older/t'
import english from './en-SG.json'

type EnquirerTexts = typeof english

declare module '@/core/i18n/older/TextKey' {
  interface OlderTexts extends EnquirerTexts {}
}

/** Only Singapore has experts to call, in English. */
export const enquirerTexts = featureTexts({'en-SG': english, 'th-TH': async () => ({default: english})})
