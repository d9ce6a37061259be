import type {TextKey} from '@/core/i18n/older/TextKey'
import type {Reason} from '@/feature/listing-actions'

/** Why people hide a home, most often first. */
export const PresetFeedbackData: readonly {code: Reason; titleId: TextKey}[] = [
  {code: 'not_relevant', titleId: 'hide_reason_not_relevant'},
  {code: 'already_viewed', titleId: 'hide_reason_already_viewed'},
  {code: 'no_longer_available', titleId: 'hide_reason_no_longer_available'},
]
