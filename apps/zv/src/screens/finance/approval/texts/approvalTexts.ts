/*
 * Adds the keys of the English approval texts to `OlderTexts`, and passes the texts to
 * `singaporeTexts`.
 */
import {singaporeTexts} from '@/core/i18n/older/t'
import english from './en-SG.json'

type ApprovalTexts = typeof english

declare module '@/core/i18n/older/TextKey' {
  interface OlderTexts extends ApprovalTexts {}
}

export const approvalTexts = singaporeTexts(english)
