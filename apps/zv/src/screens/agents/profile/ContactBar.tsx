/*
 * Draws a bar with an agent's picture, marks, name and stars around one contact button. The data
 * come in as props and a press goes straight to onPress, so the bar holds no state and asks for
 * nothing itself. The two marks exclude each other: OlderCheck gives nothing once isVerified is
 * set, which is just when the other badge shows.
 */
import {StyleSheet, View} from 'react-native'
import {VerifiedAgentBadge} from '@/core/agent/VerifiedAgentBadge'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectViewId} from '@/core/automation/injectViewId'
import {StickyContactBar} from '@/core/enquiry/StickyContactBar'
import {scoreText} from '@/core/ratings/scoreText'
import {Text} from '@/design-system/text/Text'
import {useHasLargeText} from '@/design-system/text/useHasLargeText'
import {useLocale} from '@zv/base/hooks/useLocale'
import {StarIcon} from '@zv/kit/icons/rating/StarIcon'
import {ListerImage} from '@zv/listing-card/lister/ListerImage'
import type {Agent} from '@zv/listings/agents/Agent'
import type {AgentRatingSummary} from '@zv/listings/agents/AgentRatingSummary'
import {OlderCheck} from './OlderCheck'

interface ContactBarProps {
  agent: Agent
  rating?: AgentRatingSummary
  onPress: () => void
}

/** Keeps the agent at hand while the page scrolls. */
export function ContactBar({agent, rating, onPress}: ContactBarProps) {
  const {t} = useLocale()
  const {agentProfileScreen: ids} = useAutomationTest()
  const isNarrow = useHasLargeText(380)
  // The defaults serve both a rating that is missing and one without its fields. A total of 0 then
  // hides star and score together, so an average of 0 is never shown as a score.
  const {averageRating = 0, totalRating = 0} = rating ?? {}
  // The crown goes to agents with at least one speciality; a missing list counts as an empty one.
  return (
    <StickyContactBar
      picture={
        <ListerImage
          id={{image: ids.profilePicOnStickyBar}}
          agent={agent}
          withAgentAccountRule
          withCrown={Boolean(agent.specialities?.length)}
          size={48}
          withShadow={false}
        />
      }
      text={t('contact_agent')}
      onPress={onPress}
      {...injectViewId(ids.contactAgentButtonOnStickyBar)}
    >
      <OlderCheck agent={agent} />
      {agent.isVerified ? <VerifiedAgentBadge t={t} isShort={isNarrow} /> : null}
      <Text typography="body/xs" numberOfLines={2} {...injectViewId(ids.agentNameOnStickyBar)}>
        {agent.agentName}
      </Text>
      {totalRating ? (
        <View style={styles.rating}>
          <StarIcon type="full" size={14} />
          <Text typography="caption/xs" {...injectViewId(ids.stickyBarAgentRatingValue)}>
            {scoreText(averageRating)}
          </Text>
        </View>
      ) : null}
    </StickyContactBar>
  )
}

const styles = StyleSheet.create({rating: {flexDirection: 'row', alignItems: 'center', gap: 4}})
