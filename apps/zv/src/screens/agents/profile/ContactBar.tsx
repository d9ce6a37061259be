import {StyleSheet, View} from 'react-native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectViewId} from '@/core/automation/injectViewId'
import {StickyContactBar} from '@/core/enquiry/StickyContactBar'
import {scoreText} from '@/core/ratings/scoreText'
import {Text} from '@/design-system/text/Text'
import {useLocale} from '@zv/base/hooks/useLocale'
import {StarIcon} from '@zv/kit/icons/rating/StarIcon'
import {ListerImage} from '@zv/listing-card/lister/ListerImage'
import type {Agent} from '@zv/listings/agents/Agent'
import type {AgentRatingSummary} from '@zv/listings/agents/AgentRatingSummary'

interface ContactBarProps {
  agent: Agent
  rating?: AgentRatingSummary
  onPress: () => void
}

/** Keeps the agent at hand while the page scrolls. */
export function ContactBar({agent, rating, onPress}: ContactBarProps) {
  const {t} = useLocale()
  const {agentProfileScreen: ids} = useAutomationTest()
  const {averageRating = 0, totalRating = 0} = rating ?? {}
  return (
    <StickyContactBar
      picture={
        <ListerImage
          id={{image: ids.profilePicOnStickyBar}}
          agent={agent}
          withAgentAccountRule
          size={48}
          withShadow={false}
          style={styles.photo}
        />
      }
      text={t('contact_agent')}
      onPress={onPress}
      {...injectViewId(ids.contactAgentButtonOnStickyBar)}
    >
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

const styles = StyleSheet.create({photo: {overflow: 'hidden'}, rating: {flexDirection: 'row', alignItems: 'center', gap: 4}})
