import {View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectViewId} from '@/core/automation/injectViewId'
import {scoreText} from '@/core/ratings/scoreText'
import {unescapeHtml} from '@/core/text/masking'
import {Button} from '@/design-system/button/Button'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import {useLocale} from '@zv/base/hooks/useLocale'
import {StarIcon} from '@zv/kit/icons/rating/StarIcon'
import {ListerImage} from '@zv/listing-card/lister/ListerImage'
import {themedStyles} from '@zv/listing-card/themedStyles'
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
  const {bottom} = useSafeAreaInsets()
  const styles = useStyles()
  const {agentProfileScreen: ids} = useAutomationTest()
  const {averageRating = 0, totalRating = 0} = rating ?? {}
  return (
    <Surface backgroundColor="surface" elevation="soft/up/small" style={{paddingBottom: bottom}}>
      <View style={styles.row}>
        <ListerImage
          id={{image: ids.profilePicOnStickyBar}}
          agent={agent}
          withAgentAccountRule
          size={48}
          withShadow={false}
          style={styles.photo}
        />
        <View style={styles.rest}>
          <Text typography="body/xs" numberOfLines={2} {...injectViewId(ids.agentNameOnStickyBar)}>
            {unescapeHtml(agent.agentName ?? '')}
          </Text>
          {totalRating ? (
            <View style={styles.rating}>
              <StarIcon type="full" size={14} />
              <Text typography="caption/xs" {...injectViewId(ids.stickyBarAgentRatingValue)}>
                {scoreText(averageRating)}
              </Text>
            </View>
          ) : null}
        </View>
        <Button size="medium" onPress={onPress} {...injectViewId(ids.contactAgentButtonOnStickyBar)}>
          <Button.Text>{t('contact_agent')}</Button.Text>
        </Button>
      </View>
    </Surface>
  )
}

const useStyles = themedStyles(({spacing}) => ({
  row: {flexDirection: 'row', alignItems: 'center', gap: spacing('x3'), paddingHorizontal: spacing('x4'), paddingVertical: spacing('x3')},
  photo: {overflow: 'hidden'},
  rest: {flex: 1, gap: spacing('x1')},
  rating: {flexDirection: 'row', alignItems: 'center', gap: spacing('x1')},
}))
