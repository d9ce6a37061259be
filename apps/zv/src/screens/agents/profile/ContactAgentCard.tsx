/*
 * Draws the card that ends an agent's page: picture, name, rating, job and company, then the ways
 * to make contact. What it shows of the agent comes in through contact and rating, and a tap on
 * the rating or a chosen intent goes back to the caller, so the card holds no choice itself.
 * useLeadAction supplies what ContactWays is given besides the contact and the ids.
 */
import {observer} from 'mobx-react-lite'
import {View} from 'react-native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectGroupId, injectViewId} from '@/core/automation/injectViewId'
import type {EnquiryType} from '@/core/enquiry/enquiryTypes'
import {scoreText} from '@/core/ratings/scoreText'
import {Text} from '@/design-system/text/Text'
import {themedStyles} from '@/design-system/theme/themedStyles'
import {buildConfig} from '@/platform/build-config'
import type {Contact} from '@zv/actions/contact/contactSheet'
import {ContactWays} from '@zv/actions/contact/ContactWays'
import {EnquiryIntent} from '@zv/actions/contact/EnquiryIntent'
import {useLeadAction} from '@zv/actions/contact/useLeadAction'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {Touchable} from '@zv/kit/basics/touchable/Touchable'
import {StarIcon} from '@zv/kit/icons/rating/StarIcon'
import {ListerImage} from '@zv/listing-card/lister/ListerImage'
import type {Agent} from '@zv/listings/agents/Agent'
import type {AgentRatingSummary} from '@zv/listings/agents/AgentRatingSummary'
import {OlderCheck} from './OlderCheck'

interface ContactAgentCardProps {
  /**
   * The agent is required here, as the card reads their name, job and company from it.
   */
  contact: Contact & {agent: Agent}
  /**
   * Missing, empty or with a total of zero, it comes to the same: the row with the stars is left
   * out.
   */
  rating?: AgentRatingSummary
  onRatingPress: () => void
  /**
   * The card shows the intent in contact.leadIntent, so a choice becomes visible only once the
   * caller passes it back there.
   */
  onIntent: (intent?: EnquiryType) => void
}

/** Every way to reach the agent, for who has read to the end. */
export const ContactAgentCard = observer(function ContactAgentCard({contact, rating, onRatingPress, onIntent}: ContactAgentCardProps) {
  const {t} = useLocale()
  const styles = useStyles()
  const {agentProfileScreen: ids} = useAutomationTest()
  // With a job title above it, the company's name goes into the agent_profile_at_company text;
  // without one it stands alone.
  const {agent, leadIntent} = contact
  const {isLegacyLeadFlowSupported} = useStore().appState
  // Leaving and a failed chat both call functions that do nothing, so neither changes the card.
  const action = useLeadAction({onLeave() {}, onChatFailed() {}, showLeadSuccessScreen: isLegacyLeadFlowSupported})
  // Where COUNTRY is 'th' the card offers no choice of intent, yet contact still carries the one
  // it came with to ContactWays. The crown depends on the specialities: a missing list and an
  // empty one both give none.
  return (
    <View style={styles.band}>
      <View style={[styles.card, agent.isVerified && styles.verified]}>
        <View style={styles.row}>
          <ListerImage
            id={{image: ids.agentProfilePicAtTheBottomOfThePage}}
            agent={agent}
            withAgentAccountRule
            withCrown={Boolean(agent.specialities?.length)}
            size={56}
            withShadow={false}
          />
          <View style={styles.rest} {...injectGroupId(ids.agentNameBelowBottomProfilePic)}>
            <OlderCheck agent={agent} />
            <Text typography="label/l" numberOfLines={3} {...injectViewId(ids.agentNameAtTheBottomOfThePage)}>
              {agent.agentName}
            </Text>
            {rating?.totalRating ? (
              <Touchable hitSlop={12} style={styles.rating} onPress={onRatingPress} {...injectViewId(ids.ratingButtonAtTheBottomOfThePage)}>
                <StarIcon type="full" size={14} />
                <Text typography="caption/xs" {...injectViewId(ids.ratingValueAtTheBottomOfThePage)}>
                  {scoreText(rating.averageRating ?? 0)}
                </Text>
                <Text typography="caption/xs" underline {...injectViewId(ids.ratingDescriptionAtTheBottomOfThePage)}>
                  {t('review_count', {count: rating.totalRating})}
                </Text>
              </Touchable>
            ) : null}
            {agent.jobTitle ? (
              <Text typography="body/xs" {...injectViewId(ids.jobTitleAtTheBottomOfThePage)}>
                {agent.jobTitle}
              </Text>
            ) : null}
            {agent.companyName ? (
              <Text typography="body/xs" color="text/active/secondary" {...injectViewId(ids.companyNameAtTheBottomOfThePage)}>
                {agent.jobTitle ? t('agent_profile_at_company', {company: agent.companyName}) : agent.companyName}
              </Text>
            ) : null}
          </View>
        </View>
        {buildConfig.COUNTRY === 'th' ? null : <EnquiryIntent selected={leadIntent} onSelect={onIntent} />}
        <Text typography="label/m">{t('contact_agent')}</Text>
        <ContactWays
          contact={contact}
          {...action}
          ids={{
            whatsappButton: ids.whatsAppCallBtnAtBottomOfThePage,
            lineButton: ids.lineAppCallBtnAtBottomOfThePage,
            enquireButton: ids.enquiryBtnAtBottomOfThePage,
            callButton: ids.callBtnAtBottomOfThePage,
            privacyPolicyText: ids.consentTextAtTheBottomOfThePage,
            privacyPolicyButton: ids.consentButtonAtTheBottomOfThePage,
          }}
        />
      </View>
    </View>
  )
})

/**
 * In the style array verified comes after card, so it replaces the border's colour and leaves the
 * rest. The rest style takes the width beside the picture, and its flex-start keeps the touchable
 * rating as narrow as its content.
 */
const useStyles = themedStyles(({color, spacing, borderRadius}) => ({
  band: {padding: spacing('x4'), backgroundColor: color('surface')},
  card: {
    gap: spacing('x3'),
    padding: spacing('x4'),
    borderWidth: 1,
    borderColor: color('border/active/primary'),
    borderRadius: borderRadius('large'),
  },
  verified: {borderColor: color('border/brand/blue')},
  row: {flexDirection: 'row', alignItems: 'center', gap: spacing('x3')},
  rest: {flex: 1, alignItems: 'flex-start', gap: spacing('x1')},
  rating: {flexDirection: 'row', alignItems: 'center', gap: spacing('x1')},
}))
