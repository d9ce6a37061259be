/*
 * Draws the rating with its number of reviews as a button that leads to the review page. An atom
 * prepares the parameters for that page from the listing's state, and the same rating summary goes
 * into the event for projects. Where the review page can't be reached, the chip still shows its
 * numbers but can't be pressed.
 */
import {atom, useAtomValue} from 'jotai'
import {StyleSheet} from 'react-native'
import {ratingSummaryOf} from '@/core/agent/ratingSummaryOf'
import {SHARED_ROUTES} from '@/core/navigation/routes'
import {usePush} from '@/core/navigation/usePush'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {listingUiAtom} from '../state/listingUi'
import {useProjectEvents} from '../state/useProjectEvents'
import {ContactAgentTestId} from '../testIds'
import {listingText} from '../texts/listingText'
import {mapAgentParamsAtom} from './contactAgentUiAtom'
import {Rating} from './Rating'

/**
 * Derived from other atoms, so the parameters follow when the rating arrives later than the page.
 * Until then agentRating keeps its empty value and isn't summarised.
 */
const agentReviewNavigationParamsAtom = atom(get => {
  const {agentRating, agentName} = get(listingUiAtom)
  return {
    title: listingText('agent_review', {name: agentName}),
    agentRating: agentRating && ratingSummaryOf(agentRating),
    agent: get(mapAgentParamsAtom),
    originPage: 'Agent Profile Page',
    originSource: 'AgentRating-ADD-Bottom',
  }
})

/** What people think of the agent, and the way to their reviews. */
export function RatingChip() {
  const {spacing} = useVandra()
  const {averageRating, totalRating} = useAtomValue(listingUiAtom)
  const params = useAtomValue(agentReviewNavigationParamsAtom)
  const push = usePush(SHARED_ROUTES.AGENT_REVIEWS_STACK_NAVIGATOR)
  const project = useProjectEvents()
  // This has to stand below the hooks, as React needs them to run in the same order on each
  // render, also when the first reviews come in.
  if (totalRating <= 0) return null
  return (
    <Surface.Pressable
      role={push && 'button'}
      disabled={!push}
      hitSlop={10}
      borderRadius="small"
      foregroundColor={surfaceForeground}
      testID={ContactAgentTestId.ratingButtonAtTheBottomOfThePage}
      style={[styles.row, {gap: spacing('x1')}]}
      onPress={() => {
        // Just a developer's project yields events here; for an ordinary home project is undefined
        // and nothing is reported. The page's fields come first, so that loc names this chip.
        project?.events.trackClickReviewSummary({...project.page, agentRating: params.agentRating, loc: 'LDPBottom'})
        push?.(params)
      }}
    >
      <Rating testId={ContactAgentTestId.ratingValueAtTheBottomOfThePage} rating={{averageRating, totalRating}} />
      <Text typography="caption/xs" color="text/neutral/primary" testID={ContactAgentTestId.ratingDescriptionAtTheBottomOfThePage}>
        ({listingText('review_count', {count: totalRating})})
      </Text>
    </Surface.Pressable>
  )
}

/**
 * Gives a colour while the finger is down and none otherwise.
 */
const surfaceForeground = ({pressed}: {pressed: boolean}) => (pressed ? 'fill/inactive/primary' : undefined)

/**
 * Aligned to the start, the chip is no wider than its content, and neither is the area to press.
 */
const styles = StyleSheet.create({row: {flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start'}})
