/*
 * Shows the shortlisted homes, those of the whole app or of one building, and lets the user open,
 * remove or choose several of them. The view model is shared by the screen, its header and its
 * cards: edit mode and the ticks live there, so the header can count and delete what the cards
 * have ticked. A single home goes by its heart, several by the header after a dialog, and both
 * ways end in the one function of useRemoval. That function takes the homes off at once, offers an
 * undo and tells of failures.
 */
import {useNavigation} from '@react-navigation/native'
import {observer} from 'mobx-react-lite'
import {use, useCallback, useRef, useState} from 'react'
import {View} from 'react-native'
import {login} from '@/core/account/login'
import {AnalyticOrigin} from '@/core/analytics/AnalyticOrigin'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectViewId} from '@/core/automation/injectViewId'
import {outcomeOf} from '@/core/loading/outcomeOf'
import {ShownPage} from '@/core/navigation/ShownPage'
import {useBackPress} from '@/core/navigation/useBackPress'
import type {Result} from '@/core/older/network/OlderResult'
import {Button} from '@/design-system/button/Button'
import {MapOutline} from '@/design-system/icons/MapOutline'
import {Checkbox} from '@/design-system/selection/checkbox/Checkbox'
import {Text} from '@/design-system/text/Text'
import {themedStyles} from '@/design-system/theme/themedStyles'
import {ContactAgentBottomSheet} from '@zv/actions/contact/ContactAgentBottomSheet'
import type {ContactSheetRef} from '@zv/actions/contact/contactSheet'
import {shortlistErrorOf} from '@zv/actions/marks/shortlistErrorOf'
import {useAnalytics} from '@zv/analytics/useAnalytics'
import {useAlertDialog} from '@zv/base/hooks/useAlertDialog'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {ROUTES} from '@zv/base/routes/routes'
import {SearchCriteria} from '@zv/criteria/SearchCriteria'
import {Toast} from '@zv/kit/overlays/toast/Toast'
import {CardHeart} from '@zv/listing-card/actions/CardHeart'
import {cardTexts} from '@zv/listing-card/texts/cardTexts'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import {SearchInvitation} from '@zv/navigation/invitations'
import type {AppNavigation, ScreenProps} from '@zv/navigation/ScreenProps'
import type {OpenedCard} from '../../search/results/openListing'
import {SavedList} from '../SavedList'
import {savedRows, SavedListingCard} from '../SavedListingCard'
import {savedMembers} from '../savedMembers'
import {savedTexts} from '../texts/savedTexts'
import type {ShortListViewModel} from './ShortListViewModel'

/**
 * Both text bundles are awaited first, so the screen isn't drawn before its texts are there; a
 * failed load rejects and gives no screen.
 */
export async function loadShortlistScreen() {
  await Promise.all([savedTexts.load(), cardTexts.load()])
  return ShortlistScreen
}

/** The homes that the user keeps, everywhere or in one building. */
const ShortlistScreen = observer(function ShortlistScreen({route}: Pick<ScreenProps<'SHORTLIST'>, 'route'>) {
  const {t} = useLocale()
  const {propertyId} = route.params ?? {}
  const {shortlistViewModel, shortlistOfPropertyViewModel} = useStore(savedMembers)
  // One building has a view model apart from the full list, so narrowing to it leaves the full
  // list as it was, with its ticks and edit mode.
  const list = propertyId ? shortlistOfPropertyViewModel : shortlistViewModel
  // useState serves here to run this once, during the first render and so before SavedList below
  // is given the list. showProperty empties the list if it held another building, whose homes
  // would otherwise be seen for a moment; for the same building it does nothing and keeps what is
  // loaded.
  useState(() => propertyId && list.showProperty(propertyId))
  const remove = useRemoval(list)
  const {shortlist: ids} = useAutomationTest()
  // Edit mode outlives the page, as it is kept in the view model. Asking for ShownPage too keeps a
  // page that is not shown from taking the back press.
  const isEdited = use(ShownPage) && list.isEditMode
  const contactSheetRef: ContactSheetRef = useRef(null)

  // The first back press ends the editing and is reported as handled; with no editing the answer
  // is false, and going back is left to others.
  useBackPress(() => {
    if (isEdited) list.removeEditMode()
    return isEdited
  })
  // Edit mode and ticks are no dependencies, because a card is an observer and reads them from the
  // list itself. Ticking a home thus doesn't change renderItem.
  const renderItem = useCallback(
    ({item}: {item: ListingRecord}) => <ShortlistCard list={list} listing={item} onRemove={remove} contactSheetRef={contactSheetRef} />,
    [list, remove],
  )
  return (
    <>
      <SavedList
        list={list}
        {...savedRows}
        renderItem={renderItem}
        header={<ListHeader list={list} onRemove={remove} isOnMap={Boolean(propertyId)} />}
        login={{title: t('shortlist_login_title'), body: t('shortlist_login_description')}}
        empty={
          <SearchInvitation
            title={t('shortlist_empty_message')}
            body={t('shortlist_empty_description')}
            originPage={AnalyticOrigin.Shortlist}
            id={ids.startSearch}
            textId={ids.noResult}
          />
        }
        isTabbedScreen={route.params?.isTabbedScreen}
      />
      <ContactAgentBottomSheet ref={contactSheetRef} />
    </>
  )
})

/** Takes homes off the list, and offers the way back. */
function useRemoval(list: ShortListViewModel) {
  const {t} = useLocale()
  const {trackShortlist} = useAnalytics()
  // Held in state so that the function stays the same between renders; renderItem depends on it
  // and would otherwise change each time.
  const [remove] = useState(() => async (listings: ListingRecord[]) => {
    // Noted before the request starts, since somebody else may have logged in by the time the
    // answer comes. Only when the owner is still the same, and tokens are there, is a failure
    // told.
    const owner = login.owner()
    const wayBack = {title: t('undo'), onPress: () => void undo()}
    function sayIfItFailed(result: Result, actionButton?: typeof wayBack) {
      // What waits for whose login has run out is done once they are back. Whoever has logged in meanwhile knows nothing of it.
      if (!result.isSuccessful && login.tokens() && login.owner() === owner)
        Toast.show({props: {message: t(shortlistErrorOf(result)), actionButton}})
    }
    // Putting back shows the homes at once, then asks the service. If that fails for a reason
    // other than a refusal, the toast offers undo again, which runs this function anew with the
    // same homes.
    async function undo() {
      Toast.hide()
      const result = await list.putBack(listings)
      // What the service has refused it would refuse again, such as a home that has left the market.
      sayIfItFailed(result, outcomeOf(result) === 'refused' ? undefined : wayBack)
    }
    for (const listing of listings) {
      trackShortlist({currentPage: AnalyticOrigin.Shortlist, location: 'Shortlist', listing, isShortlistAction: false})
    }
    // The toast comes before the request is awaited, so the user can undo while the removal is
    // still on its way.
    Toast.show({
      props: {
        message: t('shortlist_removed', {count: listings.length}),
        actionButton: wayBack,
      },
    })
    // list.remove hides the homes before its first await, so they vanish with the toast and not
    // with the answer. On failure it has already brought back those still shortlisted, which is
    // why this message has no button.
    sayIfItFailed(await list.remove(listings))
  })
  return remove
}

interface OfList {
  list: ShortListViewModel
  onRemove: ReturnType<typeof useRemoval>
}

const ListHeader = observer(function ListHeader({list, onRemove, isOnMap}: OfList & {isOnMap: boolean}) {
  const {t} = useLocale()
  const styles = useStyles()
  const alert = useAlertDialog()
  const navigation = useNavigation<AppNavigation>()
  const {shortlist: ids} = useAutomationTest()
  // This must stay below the hooks, since React needs them to run in the same order on every
  // render, also when the list is empty.
  if (!list.data.length) return null

  function askToRemove() {
    // Read once, when the question is asked: what is deleted later is what was ticked at that
    // moment, even if the list changes behind the dialog.
    const {selection} = list
    if (!selection.length) return list.removeEditMode()
    // Cancelling the dialog ends the editing as well and clears the ticks, just as confirming
    // does.
    const close = () => {
      alert.dismiss()
      list.removeEditMode()
    }
    alert.show({
      message: t('shortlist_remove_message'),
      buttonList: [
        {title: t('cancel'), onPress: close, id: ids.cancelButton},
        {
          title: t('delete_shortlist'),
          id: ids.confirmButton,
          // close clears the ticks, so list.selection is empty from then on. The array taken above
          // still holds the homes: with two ticked, onRemove gets both, while reading the
          // selection anew here would give it none.
          onPress() {
            close()
            void onRemove(selection)
          },
        },
      ],
    })
  }
  // A home can stand on the map if it has both coordinates and its location isn't masked. A
  // coordinate of 0 counts as missing.
  const homes = list.data.map(({id, latitude, longitude, isMaskedLocation}) => ({
    id,
    isPlaced: Boolean(latitude && longitude && !isMaskedLocation),
  }))
  const placed = homes.filter(({isPlaced}) => isPlaced)
  // The search is given the placed homes alone, while shortlisted carries the rest too, marked as
  // not placed. Of three homes with one masked, two ids are searched for and three are passed
  // along.
  const showOnMap = () =>
    navigation.navigate(ROUTES.MAP_SEARCH_SCREEN, {
      searchCriteria: SearchCriteria.newListingIds({listingId: placed.map(({id}) => String(id))}),
      shortlisted: homes,
    })
  return (
    <View style={styles.header}>
      <Text typography="label/s" style={styles.count} {...injectViewId(ids.shortlistCountLabel)}>
        {t('you_have_shortlisted_property', {count: list.data.length})}
      </Text>
      {list.isEditMode ? (
        <>
          <Button type="secondary" size="small" onPress={() => list.removeEditMode()} {...injectViewId(ids.cancelEditButton)}>
            <Button.Text>{t('cancel')}</Button.Text>
          </Button>
          <Button size="small" disabled={!list.selection.length} onPress={askToRemove} {...injectViewId(ids.shortlistDeleteButton)}>
            <Button.Text>{t('delete_shortlist')}</Button.Text>
          </Button>
        </>
      ) : (
        <>
          {isOnMap || !placed.length ? null : (
            <Button type="secondary" size="small" onPress={showOnMap} {...injectViewId(ids.mapButton)}>
              <Button.Icon>
                <MapOutline />
              </Button.Icon>
              <Button.Text>{t('show_on_map')}</Button.Text>
            </Button>
          )}
          <Button type="secondary" size="small" onPress={() => list.startEditing()} {...injectViewId(ids.shortlistEditIcon)}>
            <Button.Text>{t('edit_shortlist')}</Button.Text>
          </Button>
        </>
      )}
    </View>
  )
})

interface ShortlistCardProps extends OfList {
  listing: ListingRecord
  contactSheetRef: ContactSheetRef
}

const ShortlistCard = observer(function ShortlistCard({list, listing, onRemove, contactSheetRef}: ShortlistCardProps) {
  const {t} = useLocale()
  const navigation = useNavigation<AppNavigation>()
  const {shortlist: ids} = useAutomationTest()
  const styles = useStyles()
  const {isEditMode} = list
  // Test suites know the first card by them.
  const isFirst = list.data[0] === listing
  // Serves both the card and its checkbox, and flips the tick without looking at the value that
  // the checkbox reports.
  const choose = () => list.toggleSelection(listing)
  // Used outside edit mode alone; while editing, a press on the card ticks it instead. The details
  // open at the picture that the card was showing.
  const open = ({activeImageIndex, handlers}: OpenedCard) =>
    navigation.navigate(ROUTES.LISTING_DETAILS_STACK, {
      listing,
      isDeveloperProject: listing.isDeveloperProject,
      initialImageIndex: activeImageIndex,
      analyticsInfo: {originPage: AnalyticOrigin.Shortlist},
      handlers,
    })
  return (
    <SavedListingCard
      listing={listing}
      currentPage={AnalyticOrigin.Shortlist}
      contactSheetRef={contactSheetRef}
      isEdited={isEditMode}
      nameId={isFirst ? ids.shortListingName : undefined}
      onPress={isEditMode ? choose : open}
      corner={
        isEditMode ? (
          <Checkbox
            checked={list.selection.includes(listing)}
            aria-label={t('choose_listing', {title: listing.localizedTitle})}
            onCheckedChange={choose}
            style={styles.choice}
            {...injectViewId(isFirst && ids.shortlistSelectionCircle)}
          />
        ) : (
          <CardHeart isShortListed label={t('remove_from_shortlist')} onPress={() => void onRemove([listing])} id={ids.shortListIcon} />
        )
      }
    />
  )
})

const useStyles = themedStyles(({color, spacing}) => ({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing('x2'),
    paddingHorizontal: spacing('x4'),
    paddingVertical: spacing('x2'),
  },
  count: {flex: 1},
  // An empty box would be lost on a picture.
  choice: {backgroundColor: color('fill/neutral/secondary')},
}))
