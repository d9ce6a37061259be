/*
 * Lists the watched searches with their unread counts, and lets the user open, rename or delete
 * them. The rows and the modal work on the same marketWatchViewModel, while the screen itself
 * holds just the list whose menu is open. A row hands its list up through onManage, which opens
 * the modal; the modal closes itself before it goes on to the editing screen or the question.
 * Opening a row marks it as read and then runs its search.
 */
import {useFocusEffect, useNavigation} from '@react-navigation/native'
import {observer} from 'mobx-react-lite'
import {use, useCallback, useState} from 'react'
import {StyleSheet} from 'react-native'
import {AnalyticOrigin} from '@/core/analytics/AnalyticOrigin'
import {injectViewId, viewIdOf} from '@/core/automation/injectViewId'
import {ShownPage} from '@/core/navigation/ShownPage'
import {ActionSheetLayout} from '@/core/sheets/ActionSheetLayout'
import type {StoreWith} from '@/core/store/Members'
import {DeleteRemoveGarbageWasteTrashCanOutline} from '@/design-system/icons/DeleteRemoveGarbageWasteTrashCanOutline'
import {EditPencilWriteOutline} from '@/design-system/icons/EditPencilWriteOutline'
import {Text} from '@/design-system/text/Text'
import {useAnalytics} from '@zv/analytics/useAnalytics'
import type {MarketWatchAction} from '@zv/analytics/vocabulary/categories'
import {useAlertDialog} from '@zv/base/hooks/useAlertDialog'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {ROUTES} from '@zv/base/routes/routes'
import {SearchOrigin} from '@zv/criteria/searchOrigins'
import {Toast} from '@zv/kit/overlays/toast/Toast'
import {SearchInvitation} from '@zv/navigation/invitations'
import type {AppNavigation, ScreenProps} from '@zv/navigation/ScreenProps'
import {savedSearchTexts} from '../../search/saved/texts/savedSearchTexts'
import {marketWatchMembers} from '../../search/saved/watch-lists/marketWatchMembers'
import {CONFLICT} from '../../search/saved/watch-lists/MarketWatchRemoteRepository'
import {criteriaOfWatchList, type WatchList} from '../../search/saved/watch-lists/watchList'
import {KeptSearchSkeletons} from '../KeptSearchSkeletons'
import {SavedList} from '../SavedList'
import {watchListTexts} from './texts/watchListTexts'
import {MAX_LENGTH, validateWatchListName} from './validateWatchListName'
import {WatchListCard} from './WatchListCard'

/**
 * The component is returned once both text bundles are there, and a failed load rejects instead.
 */
export async function loadMyWatchListsScreen() {
  await Promise.all([watchListTexts.load(), savedSearchTexts.load()])
  return MyWatchListsScreen
}

/** The searches that an agent has watched, each with its news. */
const MyWatchListsScreen = observer(function MyWatchListsScreen({route}: Pick<ScreenProps<'MY_WATCHLISTS_SCREEN'>, 'route'>) {
  const {t} = useLocale()
  const {marketWatchViewModel: lists, authModel} = useStore(marketWatchMembers)
  const {trackMarketWatchMainPage} = useAnalytics()
  const isShown = use(ShownPage)
  // The effect runs on focus, and again while focused if its callback changes. useCallback is thus
  // needed, or each render would count as a visit. Having isShown among the dependencies lets a
  // page that is focused first and shown later be counted when it appears.
  useFocusEffect(
    useCallback(() => {
      if (isShown && authModel.isLoggedIn) trackMarketWatchMainPage(watcherOf(authModel))
    }, [isShown, authModel, trackMarketWatchMainPage]),
  )
  // This one value is both what the modal works on and whether it is open: undefined means closed.
  const [managed, manage] = useState<WatchList>()
  // The empty dependencies are enough, because React keeps a state setter the same for the life of
  // the component.
  const renderItem = useCallback(({item}: {item: WatchList}) => <WatchListRow list={item} onManage={manage} />, [])
  return (
    <>
      <SavedList
        list={lists}
        keyOf={({watchlistId}) => watchlistId}
        rowHeight={190}
        renderItem={renderItem}
        header={
          lists.data.length ? (
            <Text typography="body/xs" numberOfLines={2} style={styles.header} {...injectViewId('my-watch-lists-header')}>
              {t('my_watch_lists_message')}
            </Text>
          ) : null
        }
        loading={<KeptSearchSkeletons cardId="watchlist-card-skeleton-container" />}
        login={{title: t('watch_lists_login_title'), body: t('watch_lists_login_description')}}
        empty={
          <SearchInvitation
            title={t('no_watch_lists_yet')}
            body={t('no_watch_lists_description')}
            originPage={AnalyticOrigin.WatchLists}
            results={{isAdsSupported: false}}
          />
        }
        isTabbedScreen={route.params?.isTabbedScreen}
      />
      <ManageWatchListModal list={managed} onClose={() => manage(undefined)} />
    </>
  )
})

/**
 * Shared by the page view and the clicks, so that both describe the user alike. Whoever isn't an
 * agent is reported as a consumer, and the id goes out as text.
 */
const watcherOf = ({isAgentUser, userId}: StoreWith<typeof marketWatchMembers>['authModel']) => ({
  memberType: isAgentUser ? ('Agent' as const) : ('Consumer' as const),
  userId: String(userId),
})

/**
 * An observer of its own, so a change in the observable state behind the unread count can redraw
 * this row without the whole screen.
 */
const WatchListRow = observer(function WatchListRow({list, onManage}: {list: WatchList; onManage: (list: WatchList) => void}) {
  const navigation = useNavigation<AppNavigation>()
  const {marketWatchViewModel: lists} = useStore(marketWatchMembers)

  function open() {
    // Marked before leaving, so the news counts as read from the press on, whether or not the
    // results load.
    lists.markAsRead(list)
    navigation.navigate(ROUTES.SEARCH_RESULT_HOME_STACK, {
      searchCriteria: criteriaOfWatchList(list),
      originPage: AnalyticOrigin.WatchLists,
      searchOrigin: SearchOrigin.SavedSearch,
    })
  }
  return <WatchListCard list={list} unreadCount={lists.unreadIn(list)} onPress={open} onMenuPress={() => onManage(list)} />
})

/** What can be done to a list; nothing while it is closed. */
function ManageWatchListModal({list, onClose}: {list?: WatchList; onClose: () => void}) {
  const {t} = useLocale()
  const navigation = useNavigation<AppNavigation>()
  const alert = useAlertDialog()
  const {marketWatchViewModel: lists, authModel} = useStore(marketWatchMembers)
  const {trackClickMarketWatch} = useAnalytics()
  const track = (action: MarketWatchAction, id: string) =>
    trackClickMarketWatch({
      ...watcherOf(authModel),
      action,
      eventData: {eventPayload: {watchlist_id: id}},
    })

  // The id and name are taken out of the list as arguments. onClose sets the list of the modal to
  // undefined, but the callbacks below still need both when the user saves much later.
  function rename({watchlistId: id, watchlistName: text}: WatchList) {
    onClose()
    navigation.navigate(ROUTES.VALUE_EDIT_SCREEN, {
      title: t('rename_watch_list'),
      label: t('market.watch.watchlist_name'),
      text,
      ids: {field: 'watch-list-name-text-input', label: 'watch-list-name-text', error: 'watch-list-name-error-text'},
      limit: MAX_LENGTH,
      // validateWatchListName gives a text key or nothing. A key is translated with the limit
      // filled in, and nothing is passed on as it is, meaning that the name will do.
      check(name) {
        const error = validateWatchListName(name)
        return error && t(error, {count: MAX_LENGTH})
      },
      // The click is reported apart from save, so the report doesn't depend on what the service
      // answers.
      onSave: () => track('ClickMarketWatchWatchListSettingEditNameSave', id),
      // Here the outcome goes back to the editing screen as a value: undefined for success,
      // otherwise the text of the error. A CONFLICT status is told as a name already in use, and
      // other failures get the general text.
      async save(name) {
        const {isSuccessful, status} = await lists.editWatchListName(id, name)
        if (isSuccessful) return
        return t(status === CONFLICT ? 'market.watch.watchlist_duplicate_name_error' : 'rename_watch_list_failed')
      },
    })
  }

  function askToRemove({watchlistId: id, watchlistName: name}: WatchList) {
    // The sheet is closed first, so that the question doesn't have to share the screen with it.
    onClose()
    // Reached from the confirming button alone. The click is tracked before the request, so it
    // counts what users confirmed and not what was in fact deleted. Success and failure both end
    // in a toast, as the dialog is gone by then.
    async function remove() {
      alert.dismiss()
      track('ClickMarketWatchWatchListDeleteWatchList', id)
      const {isSuccessful} = await lists.deleteWatchList(id)
      Toast.show({props: {message: t(isSuccessful ? 'watchlist_deleted' : 'market_watch_error_alert_title_generic')}})
    }
    alert.show({
      title: t('delete_watch_list_title'),
      message: t('delete_watch_list_message', {name}),
      buttonList: [
        {title: t('cancel'), onPress: alert.dismiss},
        {title: t('delete_watch_list'), onPress: () => void remove()},
      ],
    })
  }

  // The guards in the actions are needed because list is undefined while the sheet is closed,
  // though the actions are still part of what is rendered here.
  return (
    <ActionSheetLayout isVisible={Boolean(list)} title={t('manage_watch_list')} onClosePress={onClose}>
      <ActionSheetLayout.ContentAction
        prefixIcon={EditPencilWriteOutline}
        title={t('rename_watch_list')}
        testID={viewIdOf('manage-watchlist-edit-action')}
        onPress={() => list && rename(list)}
      />
      <ActionSheetLayout.ContentAction
        prefixIcon={DeleteRemoveGarbageWasteTrashCanOutline}
        title={t('delete_watch_list')}
        testID={viewIdOf('manage-watchlist-delete-action')}
        onPress={() => list && askToRemove(list)}
      />
    </ActionSheetLayout>
  )
}

const styles = StyleSheet.create({header: {paddingHorizontal: 16, paddingVertical: 8}})
