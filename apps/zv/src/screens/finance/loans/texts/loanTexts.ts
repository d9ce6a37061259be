/*
 * Makes the English texts of the loan screens loadable, and adds their keys to the shared key type
 * so that lookups are checked.
 */
import {singaporeTexts} from '@/core/i18n/older/t'
import english from './en-SG.json'

type LoanTexts = typeof english

declare module '@/core/i18n/older/TextKey' {
  interface OlderTexts extends LoanTexts {}
}

export const loanTexts = singaporeTexts(english)
