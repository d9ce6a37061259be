import {useNavigation} from '@react-navigation/native'
import {observer} from 'mobx-react-lite'
import {ScrollView, StyleSheet} from 'react-native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {Text} from '@/design-system/text/Text'
import {useLocale} from '@zv/base/hooks/useLocale'
import {ROUTES} from '@zv/base/routes/routes'
import {MenuItem} from '@zv/kit/layouts/menu/MenuItem'
import type {AgentProfile} from '@zv/listings/agents/AgentProfile'
import type {AgentReview} from '@zv/listings/agents/AgentReview'
import type {AppNavigation} from '@zv/navigation/ScreenProps'
import {RatingsAndReviews} from '../reviews/RatingsAndReviews'
import {Review} from '../reviews/Review'
import {Section} from '../Section'
import type {AgentProfileViewModel} from './AgentProfileViewModel'

const MOST = 5

/** What people say of the agent, the newest of it. */
export const Reviews = observer(function Reviews({agent, viewModel}: {agent: AgentProfile; viewModel: AgentProfileViewModel}) {
  const {t} = useLocale()
  const navigation = useNavigation<AppNavigation>()
  const {agentProfileScreen: ids} = useAutomationTest()
  const {agentRating, allReviews: reviews} = viewModel
  const name = agent.agentName ?? ''
  const open = (review?: AgentReview) =>
    navigation.push(ROUTES.AGENT_REVIEWS_STACK_NAVIGATOR, {
      title: t('agent_review', {name}),
      agent: {agentId: agent.agentId},
      agentRating,
      reviews,
      focusedReviewId: review?.id,
      originPage: 'AgentDirectoryDetail',
      originSource: 'AgentRatingADDReviewCarousel',
    })
  return (
    <>
      {agentRating?.totalRating ? (
        <Section id={ids.ratingsAndReviewsText} title={t('agent_rating_reviews')}>
          <RatingsAndReviews rating={agentRating} />
          <Text typography="body/xs" color="text/active/secondary">
            {t('agent_reviews_disclaimer')}
          </Text>
        </Section>
      ) : null}
      {reviews.length ? (
        <Section isWide>
          {reviews.length > 1 ? (
            <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
              {reviews.slice(0, MOST).map(review => (
                <Review key={review.id} review={review} isPreview onPress={() => open(review)} style={styles.card} />
              ))}
            </ScrollView>
          ) : null}
          <MenuItem
            id={ids.agentAllReviews}
            item={{code: 'all', description: t('agent_read_all_reviews', {count: reviews.length})}}
            onPress={() => open()}
          />
        </Section>
      ) : null}
    </>
  )
})

const styles = StyleSheet.create({row: {gap: 12, paddingHorizontal: 16}, card: {width: 300}})
