import {useState} from 'react'
import {View} from 'react-native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectGroupId, injectViewId} from '@/core/automation/injectViewId'
import {scoreText} from '@/core/ratings/scoreText'
import {Stars} from '@/core/ratings/Stars'
import {Icon} from '@/design-system/icon/Icon'
import {InfoCircleTooltipOutline} from '@/design-system/icons/InfoCircleTooltipOutline'
import {Text} from '@/design-system/text/Text'
import {themedStyles} from '@/design-system/theme/themedStyles'
import {useTextScale} from '@/platform/text-scale'
import {useLocale} from '@zv/base/hooks/useLocale'
import {Touchable} from '@zv/kit/basics/touchable/Touchable'
import {StarIcon} from '@zv/kit/icons/rating/StarIcon'
import {VandraBottomModalWrapper} from '@zv/kit/overlays/bottom-sheet/VandraBottomModalWrapper'
import {type AgentRatingSummary, ratingFactors, type RatingFactor} from '@zv/listings/agents/AgentRatingSummary'

const STARS = [5, 4, 3, 2, 1] as const

const factors = {
  'Service Quality': {title: 'agent_factors_service', about: 'agent_factors_tooltip_description_1', id: 'serviceQuality'},
  'Knowledge and Expertise': {title: 'agent_factors_knowledge', about: 'agent_factors_tooltip_description_2', id: 'knowledge'},
  'Marketing and Negotiation Skills': {
    title: 'agent_factors_marketing',
    about: 'agent_factors_tooltip_description_3',
    id: 'marketingSkills',
  },
  Reliability: {title: 'agent_factors_reliability', about: 'agent_factors_tooltip_description_4', id: 'reliability'},
} as const satisfies Record<RatingFactor, object>

interface RatingsAndReviewsProps {
  rating: AgentRatingSummary
  /** Nothing above says the same under the same ids. */
  isAlone?: boolean
}

/** How people judge an agent: on the whole, by the number of stars, and in what matters most. */
export function RatingsAndReviews({rating, isAlone}: RatingsAndReviewsProps) {
  const {t} = useLocale()
  const styles = useStyles()
  const scale = useTextScale()
  const [starsWidth, countWidth] = [{width: 56 * scale}, {width: 32 * scale}]
  const {agentProfileScreen: ids} = useAutomationTest()
  const [isExplained, explain] = useState(false)
  const {averageRating = 0, totalRating = 0, ratingSplit = {}, featureListing = {}} = rating
  return (
    <View style={styles.block}>
      <View style={styles.row} {...injectGroupId(ids.overallRatingsText)}>
        <StarIcon type="full" size={28} />
        <Text typography="title/m" {...injectViewId(isAlone && ids.averageRating)}>
          {scoreText(averageRating)}
        </Text>
        <Text typography="body/s" color="text/active/secondary" {...injectViewId(isAlone && ids.totalRatingHeadline)}>
          {t('agent_total_rating_headline', {count: totalRating})}
        </Text>
      </View>
      <View style={styles.lines}>
        {STARS.map(stars => {
          const count = ratingSplit[stars] ?? 0
          return (
            <View
              key={stars}
              accessible
              role="img"
              aria-label={t('stars_given', {stars: t('stars_count', {count: stars}), count})}
              style={styles.row}
            >
              <Text typography="body/xs" style={starsWidth}>
                {t('stars_count', {count: stars})}
              </Text>
              <View style={styles.track}>
                <View style={[styles.bar, {width: `${totalRating ? Math.min(100, (count / totalRating) * 100) : 0}%`}]} />
              </View>
              <Text typography="body/xs" style={[styles.count, countWidth]} {...injectViewId(ids[`overallRatings${stars}StarCount`])}>
                {count}
              </Text>
            </View>
          )
        })}
      </View>
      <View style={styles.row}>
        <Text typography="label/m" {...injectViewId(ids.factorsText)}>
          {t('agent_factors')}
        </Text>
        <Touchable id={ids.factorsToolTipButton} aria-label={t('agent_factors')} hitSlop={15} onPress={() => explain(true)}>
          <Icon icon={InfoCircleTooltipOutline} width={20} height={20} />
        </Touchable>
      </View>
      <View style={styles.lines}>
        {ratingFactors.map(factor => {
          const {title, id} = factors[factor]
          const score = featureListing[factor]
          return (
            <View key={factor} style={styles.row}>
              <Text typography="body/xs" style={styles.factor} {...injectViewId(ids[`${id}Text`])}>
                {t(title)}
              </Text>
              <Stars rating={score ?? 0} />
              <Text typography="body/xs" style={[styles.count, countWidth]} {...injectViewId(ids[`${id}Count`])}>
                {score === undefined ? '' : scoreText(score)}
              </Text>
            </View>
          )
        })}
      </View>
      <VandraBottomModalWrapper isVisible={isExplained} title={t('agent_factors')} onClosePress={() => explain(false)}>
        <View style={styles.block}>
          {ratingFactors.map(factor => (
            <View key={factor}>
              <Text typography="label/m">{t(factors[factor].title)}</Text>
              <Text typography="body/s" color="text/active/secondary">
                {t(factors[factor].about)}
              </Text>
            </View>
          ))}
        </View>
      </VandraBottomModalWrapper>
    </View>
  )
}

const useStyles = themedStyles(({color, spacing, borderRadius}) => ({
  block: {gap: spacing('x4')},
  row: {flexDirection: 'row', alignItems: 'center', gap: spacing('x2')},
  lines: {gap: spacing('x2')},
  track: {flex: 1, height: 6, borderRadius: borderRadius('full'), overflow: 'hidden', backgroundColor: color('fill/neutral/primary')},
  bar: {height: 6, borderRadius: borderRadius('full'), backgroundColor: '#FCB40A'},
  count: {textAlign: 'right'},
  factor: {flex: 1},
}))
