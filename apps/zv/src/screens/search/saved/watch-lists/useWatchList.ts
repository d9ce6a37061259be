/*
 * Lets a component show whether the search on screen is watched, have it watched, and stop that
 * again. An effect asks the service after a short delay, and the answer lands in the shared view
 * model, from which each render reads it. `press` makes a list, or opens the tooltip if there is
 * one; `remove` is called from that tooltip. Both tell how it went in a toast.
 */
import {useNavigation} from '@react-navigation/native'
import {useEffect, useState} from 'react'
import {useAnalytics} from '@zv/analytics/useAnalytics'
import type {MarketWatchAction} from '@zv/analytics/vocabulary/categories'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {ROUTES} from '@zv/base/routes/routes'
import type {SearchCriteria} from '@zv/criteria/SearchCriteria'
import {Toast} from '@zv/kit/overlays/toast/Toast'
import type {AppNavigation} from '@zv/navigation/ScreenProps'
import {hasWatchLists} from './hasWatchLists'
import {marketWatchMembers} from './marketWatchMembers'
import {CONFLICT} from './MarketWatchRemoteRepository'
import {watchKeyOf} from './watchList'

/** Whoever types a keyword, or ticks three boxes in a row, asks once. */
const CHECK_DELAY = 200

/** Has the search on screen watched for an agent. Nothing for anybody else. Its component is an observer. */
export function useWatchList(criteria: SearchCriteria) {
  const {marketWatchViewModel: lists, authModel} = useStore(marketWatchMembers)
  const {t} = useLocale()
  const {trackClickMarketWatch} = useAnalytics()
  const navigation = useNavigation<AppNavigation>()
  const [isTipVisible, setTipVisible] = useState(false)
  // A function, so that whoever calls it gets the account as it is at that moment, not as it was
  // at the last render.
  const isForAgent = () => hasWatchLists(authModel)
  // Without an agent there is no key, and this switches off both the check and the lookup below.
  const key = isForAgent() ? watchKeyOf(criteria) : undefined

  useEffect(() => {
    if (key === undefined) return
    // Each change of the search clears the timer before it. Three changes 100 ms apart make one
    // request, 200 ms after the last. A request already sent isn't stopped, but its answer is kept
    // under the key of its own search.
    const check = setTimeout(() => void lists.checkIsExistingMarketWatch(criteria), CHECK_DELAY)
    return () => clearTimeout(check)
  }, [lists, criteria, key])

  const track = (action: MarketWatchAction) => trackClickMarketWatch({memberType: 'Agent', userId: String(authModel.userId), action})
  const watched = key === undefined ? undefined : lists.watchedAs(criteria)

  const link = {
    title: t('watch_lists'),
    // The toast can stand for eight seconds, so it is taken away before the screen changes.
    onPress() {
      Toast.hide()
      navigation.navigate(ROUTES.MY_WATCHLISTS_SCREEN, {})
    },
  }

  async function press() {
    // Asks the store anew instead of using `watched` from the render. The store marks the search
    // as soon as a list is asked for, so a quick second press opens the tooltip and doesn't make a
    // second list.
    if (lists.watchedAs(criteria)) {
      track('ClickMarketWatchSavedWatchList')
      return setTipVisible(true)
    }
    track('ClickMarketWatchSaveWatchList')
    const result = await lists.createMarketWatch(criteria)
    if (result.isSuccessful) {
      const title = t('market_watch_success_alert_title', {existingWatchListName: result.data.watchlistName})
      const message = t('market_watch_success_alert_description')
      return Toast.show({type: 'alert', props: {color: 'green', title, message, link}, visibilityTime: 8000})
    }
    // After a conflict the store has already checked again before the result arrives here, so the
    // button can show the list that was there. The toast then links to the lists.
    const isDuplicate = result.status === CONFLICT
    // The agent's account may have lapsed: the next press saves the search then, as everybody's does.
    if (!isDuplicate) void authModel.updateDetails()
    const title = t(isDuplicate ? 'market_watch_error_alert_title_duplicate' : 'market_watch_error_alert_title')
    const message = t(isDuplicate ? 'market_watch_error_alert_body_duplicate' : 'market_watch_error_alert_body')
    Toast.show({type: 'alert', props: {color: 'red', title, message, link: isDuplicate ? link : undefined}})
  }

  async function remove() {
    // The tooltip closes first, whatever the service answers. A refused removal would otherwise
    // bring it back along with the list.
    setTipVisible(false)
    if (!watched) return
    track('ClickMarketWatchWatchListDeleteWatchList')
    const {isSuccessful} = await lists.deleteWatchList(watched.watchlistId)
    if (isSuccessful) Toast.show({props: {message: t('watchlist_deleted')}})
    else Toast.show({type: 'alert', props: {color: 'red', title: t('market_watch_error_alert_title_generic')}})
  }

  return {
    isForAgent,
    isWatched: Boolean(watched),
    press,
    /** For the tooltip at the button. */
    tip: {
      visible: isTipVisible && Boolean(watched),
      content: t('watchlist_exists', {name: watched?.watchlistName ?? ''}),
      buttonText: t('remove_search'),
      onPress: () => void remove(),
      onBackdropPress: () => setTipVisible(false),
    },
  }
}
