/*
 * Lists the homes that the user has hidden and lets each be brought back. The rows come from the
 * hidden properties view model in the store, and SavedList takes care of loading, of the empty
 * state and of users who aren't signed in. Restoring goes through the view model, and the row
 * leaves the list because the set of hidden ids changes, not because this screen removes it. The
 * screen is reached through its loader, which fetches the texts first.
 */
import {useNavigation} from '@react-navigation/native'
import {observer} from 'mobx-react-lite'
import {useCallback} from 'react'
import {StyleSheet, View} from 'react-native'
import {AnalyticOrigin} from '@/core/analytics/AnalyticOrigin'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectViewId} from '@/core/automation/injectViewId'
import {dayText} from '@/core/listing/wording'
import {Button} from '@/design-system/button/Button'
import {EyeOpenOutline} from '@/design-system/icons/EyeOpenOutline'
import {Text} from '@/design-system/text/Text'
import {useAnalytics} from '@zv/analytics/useAnalytics'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {ROUTES} from '@zv/base/routes/routes'
import {Toast} from '@zv/kit/overlays/toast/Toast'
import {cardTexts} from '@zv/listing-card/texts/cardTexts'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import {SearchInvitation} from '@zv/navigation/invitations'
import type {AppNavigation, ScreenProps} from '@zv/navigation/ScreenProps'
import {bannerOf} from '../../search/results/cards/cardConfig'
import {SavedList} from '../SavedList'
import {savedRows, SavedListingCard} from '../SavedListingCard'
import {savedMembers} from '../savedMembers'
import {savedTexts} from '../texts/savedTexts'

/**
 * The component isn't exported itself, so it can't be had before its texts are there. The two sets
 * load side by side, and if either fails the promise rejects and no screen is handed out.
 */
export async function loadHiddenProperties() {
  await Promise.all([savedTexts.load(), cardTexts.load()])
  return HiddenProperties
}

/** The homes that the user doesn't want to see again, each with the way back. */
const HiddenProperties = observer(function HiddenProperties({route}: Pick<ScreenProps<'HIDDEN_PROPERTIES'>, 'route'>) {
  const {t} = useLocale()
  const navigation = useNavigation<AppNavigation>()
  // The component is an observer and reads the length of the list while rendering, so the count in
  // the header follows each restored home.
  const {hiddenPropertiesViewModel: list} = useStore(savedMembers)
  const {hiddenListings: ids} = useAutomationTest()
  const {trackListingHide} = useAnalytics()

  // Stays the same function until one of its dependencies changes. A new count renders the screen
  // again, but doesn't by itself give the list a new way to draw its rows.
  const renderItem = useCallback(
    ({item: listing, index}: {item: ListingRecord; index: number}) => {
      // The event is sent before the request, so it counts the press and not the outcome. Nothing
      // is taken out of the list here: the view model does that when the hidden ids change.
      async function restore() {
        trackListingHide({
          originPage: AnalyticOrigin.HomePage,
          currentPage: AnalyticOrigin.ManageHiddenListings,
          location: 'HiddenProperties',
          isHideAction: false,
          listing,
        })
        const {isSuccessful} = await list.restoreHiddenListing(listing)
        Toast.show({props: {message: t(isSuccessful ? 'restore_hidden_listing' : 'restore_listing_failed')}})
      }
      // The frame of the largest cards has their agency's colour.
      const isOnColor = Boolean(bannerOf(listing, undefined).backgroundColor)
      // Only the card gets the copy without lastPosted; the details page and restore work with the
      // listing as it is. No contact sheet is passed, as nobody is to be contacted from here. The
      // parsed date is in milliseconds and is divided by 1000 for dayText, so 86400000 becomes
      // 86400. A home without a hidden date gets an empty text, which still fills the row and
      // keeps the button at its end.
      return (
        <SavedListingCard
          // How long it has been on offer would read like the day on which it was hidden.
          listing={{...listing, lastPosted: undefined}}
          currentPage={AnalyticOrigin.ManageHiddenListings}
          id={`${ids.listingItemContainer}-${index}`}
          nameId={ids.listingName}
          pictureId={ids.hiddenListingImage}
          onPress={() =>
            navigation.navigate(ROUTES.LISTING_DETAILS_STACK, {
              listing,
              isDeveloperProject: listing.isDeveloperProject,
              analyticsInfo: {originPage: AnalyticOrigin.ManageHiddenListings},
            })
          }
        >
          <View style={styles.footer}>
            <Text typography="body/xs" color={isOnColor ? 'text/static/primary' : 'text/active/secondary'} style={styles.day}>
              {listing.hiddenDate ? t('listing_hide_timestamp_info', {time: dayText(Date.parse(listing.hiddenDate) / 1000, 'page')}) : ''}
            </Text>
            <Button type="secondary" size="small" onPress={() => void restore()} {...injectViewId(ids.restoreButton)}>
              <Button.Icon>
                <EyeOpenOutline />
              </Button.Icon>
              <Button.Text>{t('unhide')}</Button.Text>
            </Button>
          </View>
        </SavedListingCard>
      )
    },
    [ids, list, navigation, t, trackListingHide],
  )
  // The spread savedRows supplies the key, the rough height and the placeholder. The header is
  // left out while there are no homes, so it never tells of zero hidden ones, and the empty view
  // offers a search instead. Without route parameters the page counts as one outside the tabs and
  // gets no padding for the tab bar.
  return (
    <SavedList
      list={list}
      {...savedRows}
      renderItem={renderItem}
      header={
        list.data.length ? (
          <View style={styles.header}>
            <Text typography="label/s">{t('you_have_hidden_property_count_info', {count: list.data.length})}</Text>
            <Text typography="body/xs" color="text/active/secondary">
              {t('hidden_listing_description', {count: list.data.length})}
            </Text>
          </View>
        ) : null
      }
      login={{title: t('hidden_login_title'), body: t('hidden_login_description')}}
      empty={
        <SearchInvitation
          title={t('empty_hidden_property_msg')}
          body={t('empty_hidden_property_description')}
          originPage={AnalyticOrigin.ManageHiddenListings}
          id={ids.startSearchButton}
          textId={ids.noResults}
          results={{isAdsSupported: false}}
        />
      }
      isTabbedScreen={route.params?.isTabbedScreen}
    />
  )
})

/**
 * The day takes all the width that the button leaves.
 */
const styles = StyleSheet.create({
  header: {gap: 4, paddingHorizontal: 16, paddingVertical: 8},
  day: {flex: 1},
  footer: {flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16, paddingVertical: 12},
})
