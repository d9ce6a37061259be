import {observer} from 'mobx-react-lite'
import {useCallback, useEffect} from 'react'
import {StyleSheet, View} from 'react-native'
import {NO_NETWORK_MESSAGE} from '@/core/older/network/errorRecords'
import {useAnalytics} from '@zv/analytics/useAnalytics'
import {homeTexts} from '@zv/screens/home/texts/homeTexts'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {Toast} from '@zv/kit/overlays/toast/Toast'
import {cardTexts} from '@zv/listing-card/texts/cardTexts'
import type {ScreenProps} from '@zv/navigation/ScreenProps'
import {ROUTES} from '@zv/base/routes/routes'
import {useCardProgress} from '@/core/navigation/stack/useCardProgress'
import {useTabBarAnimation} from '@zv/navigation/tabs/TabBarAnimation'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import {useScrollPosition} from './header/useScrollPosition'
import {SearchResultsScreenHeader} from './header/SearchResultsScreenHeader'
import {ListEmpty} from './list/ListEmpty'
import {ListFooter} from './list/ListFooter'
import {ListHeader} from './list/ListHeader'
import {ListItem} from './list/ListItem'
import {ResultList} from './list/ResultList'
import {type OpenedCard, openListing} from './openListing'
import {resultsTexts} from './texts/resultsTexts'
import {useLoadedResults} from './useLoadedResults'
import {useReportedResults} from './useReportedResults'
import {useSearch} from './useSearch'

export async function loadSearchResultScreen() {
  await Promise.all([resultsTexts.load(), homeTexts.load(), cardTexts.load()])
  return SearchResultScreen
}

/** What a search found, as a list to go through. */
export const SearchResultScreen = observer(function SearchResultScreen({route: {params}, navigation}: ScreenProps<'SEARCH_RESULT'>) {
  const {viewModel, searchCriteria} = useSearch(params)
  const {headerTitle, hideQuickFilter, isNewLaunch, agent, alertMessage} = params ?? {}
  const scrollPosition = useScrollPosition()
  const {isNewSRPCardsEnabled} = useStore().appState
  const analytics = useAnalytics()
  const {t} = useLocale()
  const reportSeen = useReportedResults(viewModel, params)
  useLoadedResults(viewModel, searchCriteria)

  const open = useCallback(
    (card: OpenedCard) => openListing(card, {navigation, viewModel, params, analytics}),
    [navigation, viewModel, params, analytics],
  )
  const renderItem = useCallback(
    ({item}: {item: ListingRecord}) => (
      <ListItem {...{item, viewModel, isNewSRPCardsEnabled}} handlers={params?.handlers} onItemPress={open} />
    ),
    [viewModel, isNewSRPCardsEnabled, params, open],
  )

  // A link that led here says why, such as that its own home is gone.
  useEffect(() => {
    if (alertMessage) Toast.show({props: {message: alertMessage}})
  }, [alertMessage])

  async function refresh() {
    await viewModel.refresh()
    // The old list goes on, so nothing else tells.
    if (viewModel.error)
      Toast.show({props: {message: t(viewModel.error === NO_NETWORK_MESSAGE ? 'no_network_error' : 'common_error_message')}})
  }

  return (
    <View style={styles.page}>
      <SearchResultsScreenHeader {...{scrollPosition, searchCriteria, headerTitle, hideQuickFilter}} />
      <ResultList
        data={viewModel.data}
        renderItem={renderItem}
        scrollPosition={scrollPosition}
        header={searchCriteria ? <ListHeader {...{viewModel, searchCriteria, isNewLaunch, agent}} hideFilter={hideQuickFilter} /> : null}
        empty={searchCriteria ? <ListEmpty viewModel={viewModel} /> : null}
        footer={<ListFooter viewModel={viewModel} />}
        isRefreshing={viewModel.isRefreshing}
        onRefresh={() => void refresh()}
        onEndNear={() => {
          // After a failure it is the user who asks again.
          if (!viewModel.error) void viewModel.loadMore()
        }}
        onViewableChange={listings => {
          viewModel.setViewableListingIds(listings.map(({id}) => id))
          reportSeen(listings)
        }}
      />
      <CardAnimationObserver />
    </View>
  )
})

/** Inside a tab, the tab bar makes way for the results as their card slides in. */
function CardAnimationObserver() {
  const {current} = useCardProgress()
  const {setVisibilityValue} = useTabBarAnimation()
  useEffect(() => {
    if (!current) return
    setVisibilityValue(ROUTES.SEARCH_RESULT, current)
    return () => setVisibilityValue(ROUTES.SEARCH_RESULT, null)
  }, [current, setVisibilityValue])
  return null
}

const styles = StyleSheet.create({page: {flex: 1, backgroundColor: '#FFFFFF'}})
