import {featureTexts} from '@/core/i18n/older/t'
import english from './en-SG.json'

type LoanTexts = typeof english

declare module '@/core/i18n/older/TextKey' {
  interface OlderTexts extends LoanTexts {}
}

/** Only Singapore compares loans, in English. */
export const loanTexts = featureTexts({'en-SG': english, 'th-TH': async () => ({default: english})})
