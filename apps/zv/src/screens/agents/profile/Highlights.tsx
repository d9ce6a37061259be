/*
 * Turns a profile and its rating into one row of figures: score, years, homes for sale and homes
 * for rent. A list of candidates is built first, those that don't apply fall out, and a single
 * template draws the rest. The rating depends on its own arrival alone, while the other figures
 * also need showProfile.
 */
import {View} from 'react-native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectGroupId, injectViewId} from '@/core/automation/injectViewId'
import {scoreText} from '@/core/ratings/scoreText'
import {Text} from '@/design-system/text/Text'
import {themedStyles} from '@/design-system/theme/themedStyles'
import {useLocale} from '@zv/base/hooks/useLocale'
import {StarIcon} from '@zv/kit/icons/rating/StarIcon'
import type {AgentProfile} from '@zv/listings/agents/AgentProfile'
import type {AgentRatingSummary} from '@zv/listings/agents/AgentRatingSummary'

interface HighlightsProps {
  agent: AgentProfile
  /** Where agents are rated; empty until it has come. */
  rating?: AgentRatingSummary
}

/** An agent in numbers. */
export function Highlights({agent, rating}: HighlightsProps) {
  const {t} = useLocale()
  const styles = useStyles()
  const {agentProfileScreen: ids} = useAutomationTest()
  const {showProfile, years, homes} = agent
  // Undefined and 0 mean different things below: an undefined total leaves the text empty, while a
  // total of 0 says that there are no reviews and turns the star grey.
  const {averageRating, totalRating} = rating ?? {}
  // Homes of both markets count together: 2 residential and 1 commercial for sale give a single
  // figure of 3.
  const sale = homes.residential.sale + homes.commercial.sale
  const rent = homes.residential.rent + homes.commercial.rent
  // A figure that doesn't apply stands here as undefined or false, and the filter on typeof drops
  // it. Leave one out in the same way and not as null, whose typeof is 'object' too. Each text
  // also serves as the key of its figure, so no two may read the same. Fields such as sectionId,
  // textId and isRating exist on some figures only, which is why the template asks with "in"
  // before it reads them.
  const figures = [
    rating && {
      // Nothing is said of a rating that is on its way.
      value: averageRating === undefined ? '' : scoreText(averageRating),
      text: totalRating === undefined ? '' : totalRating ? t('review_count', {count: totalRating}) : t('no_review'),
      id: ids.averageRating,
      textId: ids.totalRatingHeadline,
      isRating: true,
    },
    showProfile && {
      value: years > 0 ? years : t('less_than_one_year'),
      text: t('agent_years_with_us', {count: years}),
      id: ids.yearOfExperienceCount,
      sectionId: ids.yearOfExperienceSection,
    },
    showProfile &&
      sale > 0 && {
        value: sale,
        text: t('listings_for_sale', {count: sale}),
        id: ids.saleListingCount,
        sectionId: ids.saleListingSection,
      },
    showProfile &&
      rent > 0 && {
        value: rent,
        text: t('listings_for_rent', {count: rent}),
        id: ids.rentListingCount,
        sectionId: ids.rentListingSection,
      },
  ].filter(figure => typeof figure === 'object')
  // This is the case when the profile is hidden and no rating has come; without it an empty,
  // padded strip would remain.
  if (!figures.length) return null
  return (
    <View style={styles.row}>
      {figures.map(({value, text, id, ...figure}) => (
        <View key={text} style={styles.figure} {...injectGroupId('sectionId' in figure && figure.sectionId)}>
          <View style={styles.value}>
            {'isRating' in figure ? <StarIcon type={totalRating ? 'full' : 'grey'} size={18} /> : null}
            <Text typography="title/xs" {...injectViewId(id)}>
              {value}
            </Text>
          </View>
          <Text
            typography="body/xs"
            color="text/active/secondary"
            style={styles.text}
            {...injectViewId('textId' in figure && figure.textId)}
          >
            {text}
          </Text>
        </View>
      ))}
    </View>
  )
}

const useStyles = themedStyles(({color, spacing}) => ({
  row: {flexDirection: 'row', gap: spacing('x2'), padding: spacing('x4'), backgroundColor: color('surface')},
  figure: {flex: 1, alignItems: 'center', gap: spacing('x1')},
  value: {flexDirection: 'row', alignItems: 'center', gap: spacing('x1')},
  text: {textAlign: 'center'},
}))
