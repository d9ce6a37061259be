/*
 * Shows an agent's rating in one section and their reviews in another, each only if there is
 * something in it. Both come from the view model, and observer draws again when what was read from
 * it changes. A press on a card or on the row below goes through the same function, which opens
 * the screen with all reviews.
 */
import {observer} from 'mobx-react-lite'
import {ScrollView, StyleSheet} from 'react-native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {Text} from '@/design-system/text/Text'
import {useLocale} from '@zv/base/hooks/useLocale'
import {MenuItem} from '@zv/kit/layouts/menu/MenuItem'
import type {AgentProfile} from '@zv/listings/agents/AgentProfile'
import {RatingsAndReviews} from '../reviews/RatingsAndReviews'
import {Review} from '../reviews/Review'
import {useOpenReviews} from '../reviews/useOpenReviews'
import {Section} from '../Section'
import type {AgentProfileViewModel} from './AgentProfileViewModel'

/**
 * Limits the cards and not the count: of 8 reviews 5 have a card, while the row below still speaks
 * of 8.
 */
const MOST = 5
const SOURCE = 'AgentRatingADDReviewCarousel'

/** What people say of the agent, the newest of it. */
export const Reviews = observer(function Reviews({agent, viewModel}: {agent: AgentProfile; viewModel: AgentProfileViewModel}) {
  const {t} = useLocale()
  const {agentProfileScreen: ids} = useAutomationTest()
  const {agentRating, allReviews: reviews} = viewModel
  // Hands on what is already here, so the next screen can begin with it. A card passes the id of
  // its review as the one to open at; the row below passes none.
  const open = useOpenReviews(agent, {agentRating, reviews})
  // The sections don't wait for each other, so reviews may stand here before the rating has come.
  // A single review gets no card, only the row that leads to it.
  return (
    <>
      {agentRating?.totalRating ? (
        <Section id={ids.ratingsAndReviewsText} sectionId={ids.agentRatingSection} title={t('agent_rating_reviews')}>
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
              {reviews.slice(0, MOST).map((review, index) => (
                <Review
                  key={review.id}
                  review={review}
                  index={index}
                  isPreview
                  onPress={() => open(SOURCE, review.id)}
                  style={styles.card}
                />
              ))}
            </ScrollView>
          ) : null}
          <MenuItem
            id={ids.agentAllReviews}
            textId={ids.agentAllReviewsCount}
            item={{code: 'all', description: t('agent_read_all_reviews', {count: reviews.length})}}
            onPress={() => open(SOURCE)}
          />
        </Section>
      ) : null}
    </>
  )
})

const styles = StyleSheet.create({row: {gap: 12, paddingHorizontal: 16}, card: {width: 300}})
