/*
 * Shows an agent's page and keeps it in step with one AgentProfileViewModel. The screen makes the
 * view model, opens it for the agent in the route, leaves it when it goes, and sets the header
 * once the profile is there. Loaded then hands the profile to Profile, which lays out the sections
 * and holds what the contact card and the bar at the bottom share, such as the chosen intent and
 * the rating. The texts have to be loaded first, so the screen is reached through its loader and
 * isn't exported itself.
 */
import {observer} from 'mobx-react-lite'
import {useEffect, useRef, useState} from 'react'
import {ScrollView, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import type {AnalyticOrigin} from '@/core/analytics/AnalyticOrigin'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectViewId} from '@/core/automation/injectViewId'
import {EnquiryTypeList} from '@/core/enquiry/enquiryTypes'
import {Loaded} from '@/core/loading/Loaded'
import {LoadFailure} from '@/core/result-views/LoadFailure'
import {RoundButton} from '@/design-system/button/RoundButton'
import {ShareOutline} from '@/design-system/icons/ShareOutline'
import {TransitionView} from '@/design-system/internal/Transition'
import {themedStyles} from '@/design-system/theme/themedStyles'
import {buildConfig} from '@/platform/build-config'
import {ContactAgentBottomSheet} from '@zv/actions/contact/ContactAgentBottomSheet'
import type {ContactSheetRef} from '@zv/actions/contact/contactSheet'
import {EnquiryIntent} from '@zv/actions/contact/EnquiryIntent'
import {contactTexts} from '@zv/actions/contact/texts/contactTexts'
import {useAnalytics} from '@zv/analytics/useAnalytics'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {cardTexts} from '@zv/listing-card/texts/cardTexts'
import {agentMembers} from '@zv/listings/agents/agentMembers'
import type {AgentProfile} from '@zv/listings/agents/AgentProfile'
import {listingMembers} from '@zv/listings/listingMembers'
import type {ScreenProps} from '@zv/navigation/ScreenProps'
import {useOpenReviews} from '../reviews/useOpenReviews'
import {agentTexts} from '../texts/agentTexts'
import {About} from './About'
import {ActiveListings} from './ActiveListings'
import {AgentProfileViewModel} from './AgentProfileViewModel'
import {ContactAgentCard} from './ContactAgentCard'
import {ContactBar} from './ContactBar'
import {Highlights} from './Highlights'
import {Identity} from './Identity'
import {OperatingAreas} from './OperatingAreas'
import {ProfileSkeleton} from './ProfileSkeleton'
import {Reviews} from './Reviews'
import {SpecialitiesServices} from './SpecialitiesServices'

export async function loadAgentProfileScreen() {
  await Promise.all([agentTexts.load(), contactTexts.load(), cardTexts.load()])
  return AgentProfileScreen
}

/** The page of an agent, for markets that don't have the newer one. */
const AgentProfileScreen = observer(function AgentProfileScreen({route, navigation}: ScreenProps<'AGENT_PROFILE_SCREEN'>) {
  const {t} = useLocale()
  const {appState, listingsRepository} = useStore(listingMembers)
  const {agentRepository} = useStore(agentMembers)
  const {headerShareButton} = useAutomationTest().agentProfileScreen
  const {trackViewScreen} = useAnalytics()
  const {agentId, agent, originPage, leadIntent = 'BUY'} = route.params
  // The initializer runs once for a mounted screen, so later renders keep the same view model and
  // its loads.
  const [viewModel] = useState(() => new AgentProfileViewModel({appState, agentRepository, listingsRepository}))
  const {data, agentRating} = viewModel
  // Before the profile is there, the market's setting stands in for the answer. Where ratings are
  // on, the tracking below therefore waits until the agent turns out to be a company or the rating
  // arrives; where they are off, it goes out at once.
  const isRated = data ? viewModel.isRated(data) : appState.isARREnabled
  const isReady = !isRated || agentRating !== undefined

  useEffect(() => {
    viewModel.open(agentId)
    return () => viewModel.leave()
  }, [viewModel, agentId])

  useEffect(() => {
    if (isReady) trackViewScreen({label: 'AgentDirectoryDetail', currentPage: 'AgentDirectoryDetail', agent, agentRating, originPage})
  }, [trackViewScreen, isReady, agent, agentRating, originPage])

  // Waits for the profile, since the title is the agent's name and share() does nothing without
  // one.
  useEffect(() => {
    if (!data) return
    navigation.setOptions({
      title: data.agentName,
      headerRight: () => (
        <RoundButton
          small
          appearance="light"
          aria-label={t('share')}
          onPress={() => void viewModel.share()}
          {...injectViewId(headerShareButton)}
        >
          <ShareOutline />
        </RoundButton>
      ),
    })
  }, [navigation, t, data, viewModel, headerShareButton])

  return (
    <Loaded load={viewModel.profile} loading={<ProfileSkeleton />} failed={LoadFailure} empty={null}>
      {profile => <Profile profile={profile} viewModel={viewModel} originPage={originPage} leadIntent={leadIntent} />}
    </Loaded>
  )
})

interface ProfileProps {
  profile: AgentProfile
  viewModel: AgentProfileViewModel
  originPage?: AnalyticOrigin
  leadIntent: string
}

const Profile = observer(function Profile({profile, viewModel, originPage = 'AgentDirectoryDetail', leadIntent}: ProfileProps) {
  const styles = useStyles()
  const {bottom} = useSafeAreaInsets()
  const {trackClickContactAgent, trackClickReviewSummary} = useAnalytics()
  const sheet: ContactSheetRef = useRef(null)
  // A code that isn't in the list gives undefined, so no intent is chosen. The card and the sheet
  // both read and set this state, so a choice made in one shows in the other.
  const [intent, setIntent] = useState(EnquiryTypeList.find(({code}) => code === leadIntent)?.code)
  // Measured within the scrolled content. It is Infinity until the card is laid out, so that the
  // comparison in onScroll is false and the bar stays.
  const [cardTop, setCardTop] = useState(Infinity)
  // True once the visible part reaches more than BAR_HEIGHT past the top of the card. With the
  // card at 2000 and 700 in view that is beyond an offset of 1412, as 1412 + 700 = 2000 + 112.
  const [isCardInSight, setCardInSight] = useState(false)
  const isRated = viewModel.isRated(profile)
  // Has three states: undefined if the agent isn't rated or the rating failed, an empty object
  // while it is on its way, and the summary once it is there.
  const rating = isRated && !viewModel.rating.failure ? (viewModel.agentRating ?? {}) : undefined
  const {isCorporateAgent, showProfile, services} = profile
  const mayBeReached = isCorporateAgent || showProfile
  const openReviews = useOpenReviews(profile, {agentRating: viewModel.agentRating, reviews: viewModel.allReviews})
  function readReviews() {
    trackClickReviewSummary({agentRating: rating, loc: 'AgentBottom', currentPage: 'AgentDirectoryDetail', agent: profile})
    openReviews('AgentRatingADDBottom')
  }
  // Goes to the card as it is; openSheet replaces the location, so that contacts from the card and
  // from the sheet can be told apart.
  const contact = {agent: profile, originPage, currentPage: 'AgentDirectoryDetail', location: 'Middle Card', leadIntent: intent} as const
  function openSheet() {
    trackClickContactAgent({currentPage: contact.currentPage, originPage, agent: profile})
    sheet.current?.present({...contact, location: 'Bottom Card'})
  }
  // The card's wrapper has to stay a direct child of the scrolled content, as onLayout measures y
  // from the parent; the fragment around it adds no view. To hide, the bar moves down by twice
  // BAR_HEIGHT and the inset, 258 for an inset of 34, which leaves room for a bar that has grown.
  return (
    <View style={styles.page}>
      <ScrollView
        contentContainerStyle={[styles.content, {paddingBottom: bottom}]}
        scrollEventThrottle={16}
        onScroll={({nativeEvent: {contentOffset, layoutMeasurement}}) =>
          setCardInSight(contentOffset.y + layoutMeasurement.height > cardTop + BAR_HEIGHT)
        }
      >
        <View>
          <Identity agent={profile} />
          <Highlights agent={profile} rating={rating} />
        </View>
        {isRated ? <Reviews agent={profile} viewModel={viewModel} /> : null}
        {mayBeReached ? (
          <>
            {buildConfig.COUNTRY === 'th' ? null : <OperatingAreas agent={profile} />}
            <ActiveListings agent={profile} viewModel={viewModel} market="residential" />
            <ActiveListings agent={profile} viewModel={viewModel} market="commercial" />
            <About agent={profile} viewModel={viewModel} />
            <SpecialitiesServices services={services} />
            <View onLayout={({nativeEvent}) => setCardTop(nativeEvent.layout.y)}>
              <ContactAgentCard contact={contact} rating={rating} onRatingPress={readReviews} onIntent={setIntent} />
            </View>
          </>
        ) : null}
      </ScrollView>
      {mayBeReached ? (
        <>
          <TransitionView
            transition={{transform: 250}}
            style={[styles.bar, {transform: [{translateY: isCardInSight ? 2 * BAR_HEIGHT + bottom : 0}]}]}
          >
            <ContactBar agent={profile} rating={rating} onPress={openSheet} />
          </TransitionView>
          <ContactAgentBottomSheet ref={sheet} leadIntent={intent}>
            {buildConfig.COUNTRY === 'th' ? null : <EnquiryIntent selected={intent} onSelect={setIntent} />}
          </ContactAgentBottomSheet>
        </>
      ) : null}
    </View>
  )
})

/** Large type makes it higher. */
const BAR_HEIGHT = 112

const useStyles = themedStyles(({color}) => ({
  page: {flex: 1, backgroundColor: color('fill/neutral/primary')},
  content: {gap: 8},
  bar: {position: 'absolute', left: 0, right: 0, bottom: 0},
}))
