import type {TextKey} from '@/core/i18n/older/TextKey'

interface PresetReason {
  code: string
  /** What is sent. */
  optionCode: string
  titleId: TextKey
}

/** Why people hide a home, most often first. */
export const PresetFeedbackData: readonly PresetReason[] = [
  {code: 'not_relevant', optionCode: 'NOT_RELEVANT', titleId: 'hide_reason_not_relevant'},
  {code: 'already_viewed', optionCode: 'ALREADY_VIEWED', titleId: 'hide_reason_already_viewed'},
  {code: 'too_expensive', optionCode: 'TOO_EXPENSIVE', titleId: 'hide_reason_too_expensive'},
]
