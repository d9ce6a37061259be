/*
 * Draws the bar that offers contact while the page scrolls, and decides what a press on it does.
 * The press either starts the enquiry at once or opens the sheet through the atom that ContactBar
 * reads too. Picture, badge, name and rating depend on the listing's flags and on the room there
 * is. Clicks are reported with the page's common tracking data.
 */
import {useAtom, useAtomValue} from 'jotai'
import {Pressable} from 'react-native'
import {VerifiedAgentBadge} from '@/core/agent/VerifiedAgentBadge'
import {useScreenEventTracker} from '@/core/analytics/useScreenEventTracker'
import {ldpScreen} from '@/core/automation/tables/listing'
import {StickyContactBar} from '@/core/enquiry/StickyContactBar'
import {RoundButton} from '@/design-system/button/RoundButton'
import {WhatsappOutline} from '@/design-system/icons/WhatsappOutline'
import {Text} from '@/design-system/text/Text'
import {useHasLargeText} from '@/design-system/text/useHasLargeText'
import {listingUiAtom} from '../state/listingUi'
import {useCommonTracker} from '../state/useCommonTracker'
import {ContactAgentTestId} from '../testIds'
import {listingText} from '../texts/listingText'
import {contactAgentUiAtom, setIsContactAgentModalVisible} from './contactAgentUiAtom'
import {ListerImage} from './ListerImage'
import {Rating} from './Rating'
import {useAgentProfile} from './useAgentProfile'
import {useLeadActions} from './useLeadActions'
import {leadDataAtom} from './useTrackLeadAction'

/** Keeps the lister at hand while the page scrolls. */
export function ContactAgentStickyBar() {
  const {displayListerImage, isDeveloperProject, isAgentVerified, isAgentVerifiedTh, averageRating, totalRating} =
    useAtomValue(listingUiAtom)
  const {agentName, isEnquiryOnly} = useAtomValue(contactAgentUiAtom)
  const leadData = useAtomValue(leadDataAtom)
  // ContactBar uses the same atom, so setting it here makes the sheet there visible.
  const [isSheetOpen, showSheet] = useAtom(setIsContactAgentModalVisible)
  const openProfile = useAgentProfile()
  // Either function may be missing: without enquire a press falls back to the sheet, and without
  // chatAboutProject the round chat button isn't drawn.
  const {enquire, chatAboutProject} = useLeadActions('Sticky Card')
  // Where there is less room the page has it: all of this stands on it, too.
  const hasLargeText = useHasLargeText()
  const isNarrow = useHasLargeText(380)
  const track = useScreenEventTracker()
  const tracker = useCommonTracker()

  // Opens the nearest way to the lister and then reports the press. For an agent both ways, sheet
  // or enquiry, end in the same ClickContactAgent event.
  function contact() {
    // A press while the sheet is open would otherwise be reported a second time.
    if (isSheetOpen) return
    // A sheet with a single way would be one press too many.
    if (isEnquiryOnly && enquire) enquire()
    else showSheet(true)
    // Whoever writes to a developer is counted behind the login.
    if (isDeveloperProject) return
    // Projects have returned by now, which is why isProjectListing can be a fixed false. The lead
    // data is spread last, so a field of the same name in it replaces the one given here.
    const eventData = {loc: 'Sticky Card', enquiry2: false, isProjectListing: false, ...leadData}
    track('ClickContactAgent', {...tracker, action: 'Click_Contact_Agent', eventData})
  }
  // Stays falsy when the listing shows no picture, and then there is nothing to press either. With
  // a picture but no profile to open, the image is drawn without its button.
  const picture = displayListerImage && <ListerImage size={48} testID="stickyAgentAvatar" />
  // The badge gets no press handler here, unlike the one on the card. Large text removes the
  // rating, and a narrow bar shortens the badge.
  return (
    <StickyContactBar
      picture={
        picture && openProfile ? (
          <Pressable
            role="button"
            aria-label={agentName}
            testID={`${ContactAgentTestId.bottomAgentAvatar}-cta`}
            onPress={() => {
              // The click is reported first, while this page is still the one in front.
              track('Click', {...tracker, action: 'Click_AgentProfileDetail'})
              openProfile()
            }}
          >
            {picture}
          </Pressable>
        ) : (
          picture
        )
      }
      shortcut={
        chatAboutProject && (
          <RoundButton
            type="secondary"
            aria-label={listingText('chat_on_whatsapp')}
            testID="stickyBarSocialButton"
            onPress={chatAboutProject}
          >
            <WhatsappOutline />
          </RoundButton>
        )
      }
      text={listingText(isDeveloperProject ? 'contact_developer' : 'contact_agent')}
      testID={isDeveloperProject ? ldpScreen.stickyBarContactAgentButton : ContactAgentTestId.enquireButton}
      onPress={contact}
    >
      {(isAgentVerified || isAgentVerifiedTh) && <VerifiedAgentBadge t={listingText} isShort={isNarrow} />}
      {agentName ? (
        <Text typography="body/xs" numberOfLines={2} testID={ContactAgentTestId.stickyBarAgentName}>
          {agentName}
        </Text>
      ) : null}
      {!hasLargeText && <Rating testId={ContactAgentTestId.stickyBarAgentRatingValue} rating={{averageRating, totalRating}} />}
    </StickyContactBar>
  )
}
