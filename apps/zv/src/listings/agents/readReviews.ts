/*
 * Selects the reviews that are published, sorts them by the time they came in and turns them into
 * records with dates as text. Sorting has to come before the conversion, since the records keep
 * only the formatted day.
 */
import {DateService, type DateValue} from '@/core/dates/DateService'
import {readEach} from '@/core/report/readEach'
import {EXPERIENCE, type ReviewAnswer} from './AgentAnswers'
import type {AgentReview} from './AgentReview'

/**
 * A review with another approval, or none, is left out.
 */
const PUBLISHED = ['APPROVED', 'OVERRULED']

/** What everybody may read, newest first. */
export function readReviews(answers: ReviewAnswer[] | undefined): AgentReview[] {
  // filter makes a new array, so the sort below leaves the caller's answers in their order.
  const published = (answers ?? []).filter(({approval = ''}) => PUBLISHED.includes(approval))
  // Without a time a review counts as 0 and goes to the end.
  published.sort((one, other) => Number(other.receivedTime ?? 0) - Number(one.receivedTime ?? 0))
  return readEach(published, reviewOf)
}

const dateOf = (moment: DateValue) => (moment ? DateService.format(moment, 'D MMM YYYY', true) : '')

function reviewOf({recordId, customerName = '', overallRating, ...answer}: ReviewAnswer): AgentReview {
  const {displayName, url} = answer.importedReviewMeta?.agency ?? {}
  return {
    id: String(recordId),
    customerName,
    overallRating,
    comment: answer.dataObject[EXPERIENCE].trim(),
    receivedOn: dateOf(answer.receivedTime),
    agentPhotoUrl: answer.agentPhotoUrl,
    replies: (answer.replies ?? []).map(reply => ({
      id: String(reply.recordId),
      username: reply.username ?? '',
      reply: reply.reply,
      repliedOn: dateOf(reply.replyDate),
    })),
    source: displayName ? {name: displayName, url: url ?? ''} : undefined,
  }
}
