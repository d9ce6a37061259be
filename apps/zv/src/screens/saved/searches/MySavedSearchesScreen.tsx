/*
 * Shows the kept searches as cards in a SavedList, with a count above them and an invitation to
 * search when there are none. The list of savedSearchViewModel is the one source for the screen
 * and its rows: a row reads its search from it, asks it for the criteria, and sends a new name or
 * alert status back through list.change. Opening a row runs the search anew on the results screen.
 * Renaming goes by way of the value editing screen, and removal through useRemoveSearches. The
 * texts have to be loaded before the component is handed out, which the loader sees to.
 */
import {useNavigation} from '@react-navigation/native'
import {observer} from 'mobx-react-lite'
import {useMemo} from 'react'
import {StyleSheet, View} from 'react-native'
import {AnalyticOrigin} from '@/core/analytics/AnalyticOrigin'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectViewId} from '@/core/automation/injectViewId'
import {unescapeHtml} from '@/core/text/masking'
import {IconButton} from '@/design-system/button/IconButton'
import {Icon} from '@/design-system/icon/Icon'
import {DeleteRemoveGarbageWasteTrashCanOutline} from '@/design-system/icons/DeleteRemoveGarbageWasteTrashCanOutline'
import {EditPencilWriteOutline} from '@/design-system/icons/EditPencilWriteOutline'
import {Switch} from '@/design-system/selection/switch/Switch'
import {Text} from '@/design-system/text/Text'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {ROUTES} from '@zv/base/routes/routes'
import {SearchCriteria} from '@zv/criteria/SearchCriteria'
import {SearchOrigin} from '@zv/criteria/searchOrigins'
import {filterTexts} from '@zv/criteria/texts/filterTexts'
import {Toast} from '@zv/kit/overlays/toast/Toast'
import {timeAgo} from '@zv/listing-card/listing/postedAgo'
import {cardTexts} from '@zv/listing-card/texts/cardTexts'
import {SearchInvitation} from '@zv/navigation/invitations'
import type {AppNavigation, ScreenProps} from '@zv/navigation/ScreenProps'
import {searchOptionsTexts} from '../../search/options/texts/searchOptionsTexts'
import {isPlaceIn} from '../../search/saved/savedPlace'
import {placeTextOf, type SavedSearch} from '../../search/saved/savedSearch'
import {NAME_LENGTH} from '../../search/saved/SavedSearchViewModel'
import {savedSearchTexts} from '../../search/saved/texts/savedSearchTexts'
import {useRemoveSearches} from '../../search/saved/useRemoveSearches'
import {hasWatchLists} from '../../search/saved/watch-lists/hasWatchLists'
import {wordsOf} from '../../search/saved/wordsOf'
import {searchMembers} from '../../search/searchMembers'
import {KeptSearchCard} from '../KeptSearchCard'
import {KeptSearchSkeletons} from '../KeptSearchSkeletons'
import {SavedList} from '../SavedList'

/**
 * The component is handed out after the four text bundles have come, so that its first render
 * finds them. If one of them fails to load, the whole call rejects and no screen is returned.
 */
export async function loadMySavedSearchesScreen() {
  await Promise.all([savedSearchTexts.load(), searchOptionsTexts.load(), filterTexts.load(), cardTexts.load()])
  return MySavedSearchesScreen
}

/** The searches that the user keeps, to run again, rename, remove, or hear of by email. */
const MySavedSearchesScreen = observer(function MySavedSearchesScreen({route}: Pick<ScreenProps<'MY_SAVED_SEARCHES_SCREEN'>, 'route'>) {
  const {t} = useLocale()
  // As an observer the screen is drawn again when list.data changes, so the count in the header
  // follows a removal. With no searches the header is null and leaves the room to the invitation.
  const {authModel, savedSearchViewModel: list} = useStore(searchMembers)
  const {savedSearch: ids} = useAutomationTest()
  return (
    <SavedList
      list={list}
      keyOf={({saveSearchId}) => saveSearchId}
      rowHeight={200}
      renderItem={renderItem}
      header={
        list.data.length ? (
          <View style={styles.header}>
            <Text typography="label/s" {...injectViewId(ids.savedSearchCountTitle)}>
              {t('email_alert_header_count_description', {count: list.data.length})}
            </Text>
            <Text typography="body/xs" color="text/active/secondary">
              {t('email_alert_header_description')}
            </Text>
          </View>
        ) : null
      }
      loading={<KeptSearchSkeletons />}
      login={{title: t('no_saved_search_login_title'), body: t('no_saved_search_login_description')}}
      empty={
        <SearchInvitation
          title={t('empty_saved_search_title')}
          body={t(hasWatchLists(authModel) ? 'empty_saved_search_description_agent' : 'empty_saved_search_description')}
          originPage={AnalyticOrigin.SavedSearch}
          results={{isAdsSupported: false}}
          id={ids.startSearchButton}
          textId={ids.emptyStateText}
        />
      }
      isTabbedScreen={route.params?.isTabbedScreen}
    />
  )
})

/**
 * Kept outside the component so that the list gets the same function on every render; a new one
 * each time could make it draw its rows again for nothing.
 */
const renderItem = ({item, index}: {item: SavedSearch; index: number}) => <SavedSearchRow search={item} index={index} />

function SavedSearchRow({search, index}: {search: SavedSearch; index: number}) {
  const {t} = useLocale()
  const navigation = useNavigation<AppNavigation>()
  const {savedSearch} = useAutomationTest()
  const {savedSearchViewModel: list, filterDataService, appState} = useStore(searchMembers)
  const remove = useRemoveSearches({currentPage: AnalyticOrigin.SavedSearch, loc: 'MySavedSearches'})

  // A new SearchCriteria is built on every press, so two visits to the results don't share filters
  // either.
  const open = () =>
    navigation.navigate(ROUTES.SEARCH_RESULT_HOME_STACK, {
      // Filters that are changed there don't change what is saved.
      searchCriteria: new SearchCriteria(list.criteriaOf(search)),
      originPage: AnalyticOrigin.SavedProperties,
      searchOrigin: SearchOrigin.SavedSearch,
      isAdsSupported: false,
    })

  // Unescaping comes before the cut, so that the limit is counted in the characters that the user
  // sees and no escape sequence is cut in half. A missing name becomes an empty field, not the
  // fallback title that the card shows, or that title could be saved as if the user had typed it.
  const rename = () =>
    navigation.navigate(ROUTES.VALUE_EDIT_SCREEN, {
      title: t('rename_search'),
      label: t('search_name'),
      text: unescapeHtml(search.alertName ?? '').slice(0, NAME_LENGTH),
      ids: {field: savedSearch.savedSearchTitleEditField},
      limit: NAME_LENGTH,
      // An undefined answer means that the name will do. An empty name, or one longer than
      // NAME_LENGTH, gives the error text with the limit in it; a name of exactly NAME_LENGTH
      // characters passes.
      check: name => (name && name.length <= NAME_LENGTH ? undefined : t('search_name_error', {count: NAME_LENGTH})),
      // The promise is dropped with void, so the editing screen learns nothing of the outcome. A
      // failure is therefore told by a toast, while success stays silent.
      save: alertName =>
        void list.change(search, {alertName}).then(({isSuccessful}) => {
          if (!isSuccessful) Toast.show({props: {message: t('error_save_search_unexpected_error')}})
        }),
    })

  // The switch has no state of its own here: its position is read from search.status, so it moves
  // when the saved search itself does. With isOn true, 'ACT' is sent and success is told as
  // alert_email_subscribed; with false it is 'INACT' and alert_email_unsubscribed. A failed change
  // gives the same error text either way.
  async function turnAlert(isOn: boolean) {
    const {isSuccessful} = await list.change(search, {status: isOn ? 'ACT' : 'INACT'})
    const message = isSuccessful ? (isOn ? 'alert_email_subscribed' : 'alert_email_unsubscribed') : 'error_save_search_unexpected_error'
    Toast.show({props: {message: t(message)}})
  }

  // The fallback hangs on || rather than ??, because an empty name needs the default title just as
  // a missing one does.
  const name = unescapeHtml(search.alertName ?? '') || t('default_location_title')
  const place = placeTextOf(search)
  // The index makes the ids of one row differ from those of the next: the title of the first row
  // ends in -0, that of the second in -1. They follow the position, so they shift when a row above
  // is removed.
  const id = (view: keyof typeof savedSearch) => `${savedSearch[view]}-${index}`
  const criteria = list.criteriaOf(search)
  // The words are worked out again when one of the listed dependencies is another object than
  // before. Below, those that the name already holds are left out: for the name "Condo in Bedok"
  // and the words "Condo" and "3 beds", the card says "3 beds". The comparison heeds upper and
  // lower case.
  const words = useMemo(() => wordsOf(criteria, {filterDataService, appState}, t), [criteria, filterDataService, appState, t])
  return (
    <KeptSearchCard
      name={name}
      // Its own name tells where and what; a new one may not.
      place={isPlaceIn(name, place, criteria) ? undefined : place}
      text={words.filter(word => !name.includes(word)).join(' · ')}
      saved={search.createdOn ? t('save_search_saved_ago', {time: timeAgo(search.createdOn, t).toLowerCase()}) : undefined}
      onPress={open}
      ids={{
        card: id('savedSearchContainer'),
        name: id('savedSearchTitle'),
        about: id('savedSearchDetails'),
        place: place && id('savedSearchLocationText'),
      }}
    >
      <Switch
        checked={search.status === 'ACT'}
        onCheckedChange={isOn => void turnAlert(!isOn)}
        style={styles.alert}
        {...injectViewId(id('emailAlertButton'))}
      >
        <Switch.Label>{t('save_search_card_email_alert')}</Switch.Label>
      </Switch>
      <IconButton type="tertiary" aria-label={t('rename_search')} onPress={rename} {...injectViewId(id('savedSearchEditButton'))}>
        <Icon icon={EditPencilWriteOutline} />
      </IconButton>
      <IconButton
        type="tertiary"
        aria-label={t('remove_search')}
        onPress={() => void remove([search])}
        {...injectViewId(id('savedSearchDeleteButton'))}
      >
        <Icon icon={DeleteRemoveGarbageWasteTrashCanOutline} />
      </IconButton>
    </KeptSearchCard>
  )
}

const styles = StyleSheet.create({
  header: {gap: 4, paddingHorizontal: 16, paddingVertical: 8},
  // It has room of its own.
  alert: {flex: 1, marginStart: -12},
})
