/*
 * Holds the reasons for hiding or reporting a listing, their texts, and the categories that the
 * feedback form offers for either purpose. The keys of one table make up the Reason type, and
 * lookups, categories and service names all build on it. For the service underscores become
 * hyphens throughout: "no_longer_available" is sent as "no-longer-available".
 */
import {type ActionTextKey, actionText} from '../texts/actionText'

/** Why people hide or report a listing. */
const texts = {
  not_relevant: 'personal_reasons.not_relevant',
  already_viewed: 'personal_reasons.already_viewed',
  discrimination: 'reason.discrimination',
  uncontactable_agent: 'reason.uncontactable',
  no_longer_available: 'reason.no_longer_available',
  duplicate_listing: 'reason.duplicate',
  unauthorized_listing: 'reason.unauthorized',
  fake_listing: 'reason.fake',
  inaccurate_details: 'reason.inaccurate_details',
  inaccurate_price: 'reason.inaccurate_price',
  inaccurate_size: 'reason.inaccurate_size',
  inaccurate_location: 'reason.inaccurate_location',
  inaccurate_photo: 'reason.inaccurate_photo',
  others: 'reason.others',
} satisfies Record<string, ActionTextKey>

/**
 * Derived from the table, so a new reason starts with an entry there, whose value must be an
 * existing text key.
 */
export type Reason = keyof typeof texts
export type FeedbackType = 'hide' | 'report'

export const getReasonTranslationKey = (reason: Reason): ActionTextKey => texts[reason]
export const reasonText = (reason: Reason) => actionText(texts[reason])

/** As the service for reports names them. */
export const mapReasonsToApiStrings = (reasons: readonly Reason[]) => reasons.map(reason => reason.replace(/_/g, '-'))

export interface ReasonCategory {
  title: ActionTextKey
  /** A single one is chosen by a press on its category. */
  reasons: readonly Reason[]
}

/**
 * Gives each reason a category of its own under its own text, so that one press in the form sends
 * it.
 */
const personal = (['not_relevant', 'already_viewed'] as const).map(reason => ({title: texts[reason], reasons: [reason]}))

/**
 * A reason may stand in two categories, as "discrimination" does, but not twice in one, because
 * the form uses reasons as keys of its rows.
 */
const core: readonly ReasonCategory[] = [
  {
    title: 'category_titles.misleading',
    reasons: ['inaccurate_price', 'inaccurate_size', 'inaccurate_location', 'inaccurate_photo', 'inaccurate_details'],
  },
  {
    title: 'category_titles.listing_problem',
    reasons: ['no_longer_available', 'duplicate_listing', 'unauthorized_listing', 'fake_listing', 'discrimination'],
  },
  {title: 'category_titles.agent_problem', reasons: ['uncontactable_agent', 'discrimination']},
  {title: texts.others, reasons: ['others']},
]

/** What nobody but the user is concerned with is no matter for a report. */
export const ReasonCategories: Record<FeedbackType, readonly ReasonCategory[]> = {hide: [...personal, ...core], report: core}
