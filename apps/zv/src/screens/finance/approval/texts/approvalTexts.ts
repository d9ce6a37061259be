import {featureTexts} from '@/core/i18n/older/t'
import english from './en-SG.json'

type ApprovalTexts = typeof english

declare module '@/core/i18n/older/TextKey' {
  interface OlderTexts extends ApprovalTexts {}
}

/** Only Singapore has experts to call, in English. */
export const approvalTexts = featureTexts({'en-SG': english, 'th-TH': async () => ({default: english})})
