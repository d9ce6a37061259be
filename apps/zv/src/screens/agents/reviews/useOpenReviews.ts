import {useNavigation} from '@react-navigation/native'
import type {AgentReviewProductSource} from '@zv/analytics/vocabulary/positions'
import {useLocale} from '@zv/base/hooks/useLocale'
import {ROUTES} from '@zv/base/routes/routes'
import type {Agent} from '@zv/listings/agents/Agent'
import type {AgentRatingSummary} from '@zv/listings/agents/AgentRatingSummary'
import type {AgentReview} from '@zv/listings/agents/AgentReview'
import type {AppNavigation} from '@zv/navigation/ScreenProps'

interface Known {
  agentRating?: AgentRatingSummary
  reviews: readonly AgentReview[]
}

/** Opens all that people say of an agent, with what is known of it already. */
export function useOpenReviews({agentId, agentName: name = ''}: Agent, {agentRating, reviews}: Known) {
  const {t} = useLocale()
  const navigation = useNavigation<AppNavigation>()
  return (originSource: AgentReviewProductSource, focusedReviewId?: string) =>
    navigation.push(ROUTES.AGENT_REVIEWS_STACK_NAVIGATOR, {
      title: t('agent_review', {name}),
      agent: {agentId},
      agentRating,
      reviews,
      focusedReviewId,
      originPage: 'AgentDirectoryDetail',
      originSource,
    })
}
