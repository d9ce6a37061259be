/*
 * Draws the about section of the profile: a list of facts, the agent's own text and the links to
 * their social profiles. The facts come ready from getAboutDetailsItems, and the presses table
 * decides by id which of them react to a touch. A press on the ratings opens the reviews page with
 * params gathered in an atom, while a press on the transactions is handed back to the parent. Each
 * of the three parts is left out when it has nothing to show.
 */
import {atom, useAtomValue} from 'jotai'
import {Pressable, StyleSheet, View} from 'react-native'
import {ratingSummaryOf} from '@/core/agent/ratingSummaryOf'
import {useScreenEventTracker} from '@/core/analytics/useScreenEventTracker'
import {SHARED_ROUTES} from '@/core/navigation/routes'
import {usePush} from '@/core/navigation/usePush'
import type {AgentProfileEntity} from '@/core/storage/in-memory/tables/AgentProfileEntity'
import {unescapeHtml} from '@/core/text/masking'
import {IconButton} from '@/design-system/button/IconButton'
import {Icon} from '@/design-system/icon/Icon'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {mapAgentParamsAtom} from '../../contact/contactAtoms'
import {getSocialLinks} from '../../links/getSocialLinks'
import {useOutsideLink} from '../../links/OutsideLinks'
import {identityAtom} from '../../state/identityAtom'
import {agentRatingResultAtom} from '../../state/profileResults'
import {agentText} from '../../texts/agentText'
import {AGENT_PROFILE_CATEGORY} from '../../trackedAs'
import {ExpandableButton} from '../../ui/ExpandableButton'
import {PageSection} from '../../ui/PageSection'
import {countTransactions} from '../transactions/mapTransactionHistoryToProps'
import {getAboutDetailsItems} from './getAboutDetailsItems'

/** What the page of the agent's reviews is opened with. */
const reviewParamsAtom = atom(get => {
  // The rating is a result with a status, so the summary stays undefined until it has loaded, and
  // also when loading failed. The reviews page can be opened in either case.
  const rating = get(agentRatingResultAtom)
  return {
    title: agentText('agent_review', {name: get(identityAtom).name}),
    agent: get(mapAgentParamsAtom),
    agentRating: rating?.status === 'success' ? ratingSummaryOf(rating.data) : undefined,
    originPage: 'Agent Profile Page',
  }
})

/**
 * The agent must be there already; the parent draws nothing without one.
 */
interface AboutDetailsProps {
  agent: AgentProfileEntity
  onTransactionsPress: () => void
}

/** The agent in facts, then in their own words. */
export function AboutDetails({agent, onTransactionsPress}: AboutDetailsProps) {
  const {spacing} = useVandra()
  const track = useScreenEventTracker()
  const openLink = useOutsideLink()
  const reviewParams = useAtomValue(reviewParamsAtom)
  // Undefined where the reviews route cannot be pushed, which also takes the press away from the
  // ratings fact below.
  const pushReviews = usePush(SHARED_ROUTES.AGENT_REVIEWS_STACK_NAVIGATOR)
  // The count is made here and passed in, so that the list of facts needs to know nothing of the
  // transaction history.
  const items = getAboutDetailsItems(agent, countTransactions(agent.transactionHistory ?? undefined))
  const links = getSocialLinks(agent.socialProfile ?? undefined)
  // Names and the bio may hold HTML entities, which a Text would show literally: "&amp;" instead
  // of "&".
  const title = agentText('about_details_section_title', {firstName: unescapeHtml(agent.firstName)})
  // The press is tracked before the navigation begins.
  function openReviews() {
    track(AGENT_PROFILE_CATEGORY, {action: 'click_profile_ratings'})
    pushReviews?.(reviewParams)
  }
  // One entry for every id a fact can have, so a new id has to be added here too. With 0 ratings
  // the fact still says that there are no reviews, but it cannot be pressed. Experience and
  // languages lead nowhere and stay undefined.
  const presses = {
    ratings: agent.reviewsAndRatings?.numberOfRatings && pushReviews ? openReviews : undefined,
    transactions: onTransactionsPress,
    experience: undefined,
    languages: undefined,
  }
  // Returns after the last hook, and keeps a title from standing above an empty section.
  if (!items.length && !agent.aboutYou && !links.length) return null
  return (
    <PageSection title={title} testID="about-content">
      {items.length > 0 && (
        <View testID="about-items" style={{gap: spacing('x3')}}>
          {items.map(({id, text, icon, color}, index) => {
            // Undefined makes the row plain text: no button role, no underline, and the Pressable
            // disabled.
            const onPress = presses[id]
            return (
              <Pressable
                key={id}
                role={onPress && 'button'}
                disabled={!onPress}
                hitSlop={6}
                testID={`about-item-${index}`}
                style={[styles.row, {gap: spacing('x2')}]}
                onPress={onPress}
              >
                <Icon icon={icon} color={color} />
                <Text typography="body/s" underline={Boolean(onPress)} testID="about-icon-text" style={styles.text}>
                  {text}
                </Text>
              </Pressable>
            )
          })}
        </View>
      )}
      {agent.aboutYou.trim() ? (
        <View testID="about-bio">
          <ExpandableButton text={unescapeHtml(agent.aboutYou)} title={title} />
        </View>
      ) : null}
      {links.length > 0 && (
        <View testID="about-social-links" style={[styles.row, {gap: spacing('x3'), marginLeft: -spacing('x1')}]}>
          {links.map(({icon: Glyph, url, id}) => (
            <IconButton
              key={id}
              type="tertiary"
              aria-label={id === 'link' ? agentText('website') : id}
              onPress={() => {
                // The id of the link serves as key, as tracked value and, except for 'link', as
                // the spoken label.
                track(AGENT_PROFILE_CATEGORY, {action: 'click_profile_social_media', eventData: {socialMedia: id}})
                openLink(url)
              }}
            >
              <Glyph width={24} height={24} />
            </IconButton>
          ))}
        </View>
      )}
    </PageSection>
  )
}

/**
 * Without flexShrink a long fact would run past the edge of the row instead of wrapping beside its
 * icon.
 */
const styles = StyleSheet.create({row: {flexDirection: 'row', alignItems: 'center'}, text: {flexShrink: 1}})
