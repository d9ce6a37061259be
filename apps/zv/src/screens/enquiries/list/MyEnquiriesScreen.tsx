/*
 * Shows the user's enquiries as a paged list, or an invitation to log in. The view model from the
 * store holds the rows, so they outlive a visit; gaining focus loads them the first time and
 * refreshes them later, except on the way back from a home opened here. Rows are drawn by a
 * callback that also wires up opening and removing. Until the onboarding flag is set, a tip stands
 * above the first enquiry whose home is available.
 */
import {type RouteProp, useFocusEffect, useNavigation, useRoute} from '@react-navigation/native'
import {observer} from 'mobx-react-lite'
import {useCallback, useRef} from 'react'
import {StyleSheet, View} from 'react-native'
import {AnalyticOrigin} from '@/core/analytics/AnalyticOrigin'
import {LETTER_SOURCES} from '@/core/analytics/letterSources'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectGroupId, viewIdOf} from '@/core/automation/injectViewId'
import {PagedRows} from '@/core/list/PagedRows'
import type {FailedProps} from '@/core/loading/Loaded'
import {TAB_BAR_HEIGHT} from '@/core/navigation/barSizes'
import {LoadFailure} from '@/core/result-views/LoadFailure'
import {Text} from '@/design-system/text/Text'
import type {SentEnquiry} from '@zv/actions/contact/EnquiriesRepository'
import {useAnalytics} from '@zv/analytics/useAnalytics'
import {CoreProductSource} from '@zv/analytics/vocabulary/positions'
import {useAlertDialog} from '@zv/base/hooks/useAlertDialog'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {ROUTES} from '@zv/base/routes/routes'
import {Alert} from '@zv/kit/overlays/alert/Alert'
import {Toast} from '@zv/kit/overlays/toast/Toast'
import {ListingTooltip} from '@zv/listing-card/info/ListingTooltip'
import {cardTexts} from '@zv/listing-card/texts/cardTexts'
import {LoginInvitation, SearchInvitation} from '@zv/navigation/invitations'
import type {CommonParams} from '@zv/navigation/RouteParams'
import type {AppNavigation, ScreenProps} from '@zv/navigation/ScreenProps'
import {enquiryTexts} from '../texts/enquiryTexts'
import {isAvailable} from './enquiryLine'
import {EnquiryListingCard} from './EnquiryListingCard'
import {enquiryMembers} from './enquiryMembers'
import {EnquirySkeletons} from './EnquirySkeletons'

/** The height of a card, roughly. */
const ROW_HEIGHT = 214

/**
 * Both sets of texts are loaded before the screen is handed over, so its first render finds them.
 * If either fails, the promise rejects and there is no screen.
 */
export async function loadMyEnquiriesScreen() {
  await Promise.all([enquiryTexts.load(), cardTexts.load()])
  return MyEnquiriesScreen
}

/** Whom the user has asked, about which home, and what became of it. */
const MyEnquiriesScreen = observer(function MyEnquiriesScreen({route}: Pick<ScreenProps<'MY_ENQUIRIES_SCREEN'>, 'route'>) {
  const {t} = useLocale()
  const navigation = useNavigation<AppNavigation>()
  const {authModel, enquiriesViewModel: list} = useStore(enquiryMembers)
  // Undefined once the tip was closed, or when no loaded home is available; no row equals it then
  // and no tip is drawn.
  const firstAvailable = list.hasOnboarded ? undefined : list.data.find(isAvailable)
  const {myEnquiriesScreen: ids} = useAutomationTest()
  const alert = useAlertDialog()
  const {trackClickRemoveEnquiry} = useAnalytics()
  // A ref and not state, because changing it must not draw the screen again.
  const isBackFromListing = useRef(false)
  const {isLoggedIn} = authModel
  // Among the user's other lists, those are what was opened.
  const {originPage = AnalyticOrigin.HomePage, campaignSource = ''} =
    useRoute<RouteProp<Record<string, CommonParams | undefined>>>().params ?? {}
  // Only a campaign listed among the letters counts as a source; with any other, cards and reports
  // get none.
  const productSource = LETTER_SOURCES.includes(campaignSource) ? CoreProductSource.MyenquiriesLCM : undefined

  useFocusEffect(
    useCallback(() => {
      // Login is among the dependencies, so logging in while the screen is in focus runs this
      // again and loads the list.
      if (!isLoggedIn) return
      if (!list.isLoaded) void list.loadFirst()
      // Who comes back from a home finds their place again.
      else if (!isBackFromListing.current) void list.refresh()
      // Cleared after one use, so that only the return from the home skips the refresh and the
      // next visit has it again.
      isBackFromListing.current = false
    }, [list, isLoggedIn]),
  )

  const renderItem = useCallback(
    ({item, index}: {item: SentEnquiry; index: number}) => {
      const {listing} = item
      // The dialog closes at once and doesn't wait for the service. The list drops the row itself
      // on success, which leaves only the report or the failure toast to do here.
      async function remove() {
        alert.dismiss()
        if (await list.removeEnquiry(listing.id)) trackClickRemoveEnquiry({listing})
        else Toast.show({props: {message: t('remove_enquiry_failed')}})
      }
      const card = (
        <EnquiryListingCard
          // Rows are used again, and with them what a card remembers.
          key={listing.id}
          enquiry={item}
          index={index}
          originPage={originPage}
          productSource={productSource}
          onPress={() => {
            // Must be set before the screen loses focus, as the focus effect reads it on return.
            isBackFromListing.current = true
            navigation.navigate(ROUTES.LISTING_DETAILS_STACK, {
              listing,
              isDeveloperProject: listing.isDeveloperProject,
              analyticsInfo: {originPage: AnalyticOrigin.MyEnquiry},
            })
          }}
          onRemove={() =>
            alert.show({
              type: 'vandra',
              title: t('remove_enquiry_alert_title'),
              withCloseButton: true,
              onClosePress: alert.dismiss,
              children: <Alert.Message>{t('remove_enquiry_alert_message')}</Alert.Message>,
              buttonAlignment: 'row',
              buttonList: [
                {title: t('cancel'), onPress: alert.dismiss, id: ids.alertCancelButton},
                {title: t('remove'), onPress: () => void remove(), isPrimary: true, id: ids.removeEnquiryButton},
              ],
              id: {containerId: ids.removeEnquiryAlert, cancelButtonId: ids.alertCloseButton},
            })
          }
        />
      )
      // Compared by identity, with a row taken from the same list. The tip is part of that row and
      // scrolls along with it.
      return item === firstAvailable ? (
        <>
          <OnboardingTooltip />
          {card}
        </>
      ) : (
        card
      )
    },
    [alert, firstAvailable, ids, list, navigation, originPage, productSource, t, trackClickRemoveEnquiry],
  )

  // As a tab, the screen needs room at the bottom for the tab bar, which would otherwise cover the
  // last row.
  const bottom = route.params?.isTabbedScreen ? {paddingBottom: TAB_BAR_HEIGHT} : undefined
  if (!isLoggedIn) {
    return (
      <View style={[styles.page, bottom]}>
        <LoginInvitation title={t('enquiry_login_title')} body={t('enquiry_login_description')} />
      </View>
    )
  }
  // The heading counts all enquiries and not the rows loaded so far: with 10 of 23 loaded it says
  // 23. It is left out while there are no rows, where the loading, failed or empty view speaks
  // instead.
  return (
    <View style={[styles.page, bottom]} {...injectGroupId(ids.enquiryList)}>
      <PagedRows
        list={list}
        keyOf={({listing}) => String(listing.id)}
        renderItem={renderItem}
        rowHeight={ROW_HEIGHT}
        header={
          list.data.length ? (
            <Text typography="label/s" style={styles.count}>
              {t('enquiry_count_title', {count: list.itemCount})}
            </Text>
          ) : null
        }
        loading={<EnquirySkeletons />}
        failed={Failed}
        empty={
          <SearchInvitation
            title={t('enquiry_empty_state_title')}
            body={t('enquiry_empty_state_description')}
            originPage={AnalyticOrigin.MyEnquiry}
            id={ids.emptyErrorButton}
            results={{isAdsSupported: false}}
          />
        }
      />
    </View>
  )
})

/**
 * Defined outside the screen so that it stays the same component from render to render; one
 * created inside would be mounted anew each time.
 */
function Failed(props: FailedProps) {
  const {myEnquiriesScreen: ids} = useAutomationTest()
  return <LoadFailure {...props} testIDs={{retry: viewIdOf(ids.emptyErrorButton)}} />
}

/** Once, to who has asked about a home for the first time. */
function OnboardingTooltip() {
  const {t} = useLocale()
  const {enquiriesViewModel: list} = useStore(enquiryMembers)
  // The button and the closing cross do the same. Setting the flag makes firstAvailable undefined,
  // and the tip goes with the next render.
  const close = () => list.endOnboarding()
  return (
    <View style={styles.tip}>
      <ListingTooltip
        title={t('enquiry_action_onboarding_title')}
        content={t('enquiry_action_onboarding_description')}
        buttonText={t('on_boarding_ok')}
        align="end"
        isAbove
        onPress={close}
        onClose={close}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  page: {flex: 1},
  tip: {marginHorizontal: 16},
  count: {paddingHorizontal: 16, paddingVertical: 8},
})
