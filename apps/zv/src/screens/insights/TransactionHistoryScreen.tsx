/*
 * Shows the past transactions around one listing, with controls for sale or rent and for filters
 * above a list that grows as the reader scrolls. The listing comes with the route, and one view
 * model made for it holds the chosen type, the filters, the load and the rows shown so far.
 * Changes in the controls go to the view model, which loads again, and the observer renders what
 * comes back. Scrolling sends no request of its own: it only asks the view model to show more of
 * what has already arrived.
 */
import {observer} from 'mobx-react-lite'
import {useEffect, useState} from 'react'
import {Dimensions, ScrollView, StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectGroupId, viewIdOf} from '@/core/automation/injectViewId'
import {hasFilters} from '@/core/insights/filters/filters'
import {TransactionControls} from '@/core/insights/filters/TransactionControls'
import {PriceHistoryExplainer} from '@/core/insights/transactions/PriceHistoryExplainer'
import {TransactionList} from '@/core/insights/transactions/TransactionList'
import {TransactionsToCome} from '@/core/insights/transactions/TransactionsToCome'
import {type FailedProps, Loaded} from '@/core/loading/Loaded'
import {ListingIntent} from '@/core/market-data/codes'
import {LoadFailure} from '@/core/result-views/LoadFailure'
import {useVandra} from '@/design-system/theme/useVandra'
import {buildConfig} from '@/platform/build-config'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import {NavigationBarWithTitle} from '@zv/navigation/bars/NavigationBarWithTitle'
import type {ScreenProps} from '@zv/navigation/ScreenProps'
import {insightMembers} from './insightMembers'
import {priceInsightsTexts} from './texts/priceInsightsTexts'

/**
 * Merges the parameters of this route into the shared interface. Whoever opens the screen has to
 * pass the whole ListingRecord, not just an id, since the view model is built from it at once.
 */
declare module '@zv/base/routes/routes' {
  interface RouteParams {
    TRANSACTION_HISTORY_SCREEN: {listing: ListingRecord}
  }
}

/** The next rows are there before the reader is. */
const AHEAD = 600

/**
 * Waits for the texts before handing over the component, so that the first render already finds
 * them. If the texts fail to load, the promise rejects and no screen is returned.
 */
export async function loadTransactionHistoryScreen() {
  await priceInsightsTexts.load()
  return TransactionHistoryScreen
}

/** What was paid around a listing. */
const TransactionHistoryScreen = observer(function TransactionHistoryScreen({
  navigation,
  route,
}: ScreenProps<'TRANSACTION_HISTORY_SCREEN'>) {
  const {listing} = route.params
  const {t: say} = useLocale()
  const {priceHistory, transactionHistoryScreen} = useAutomationTest()
  const {createTransactionHistoryViewModel} = useStore(insightMembers)
  // The initializer runs once per mount, so type, filters and page survive later renders. It also
  // means that a different listing in the params of a mounted screen does not make a new view
  // model.
  const [viewModel] = useState(() => createTransactionHistoryViewModel(listing))
  // The first load starts here, not in the constructor. The void drops the return value, because
  // React takes what an effect returns for its cleanup.
  useEffect(() => void viewModel.transactions.start(), [viewModel])
  const {transactionType, filters, paginatedData} = viewModel
  const {bottom} = useSafeAreaInsets()
  const {spacing} = useVandra()
  const market = buildConfig.COUNTRY
  // Both the list and the explainer get this context, so they word prices for the same listing,
  // market and type.
  const context = {listing, market, isRent: transactionType === ListingIntent.Rent, say}
  return (
    <View style={styles.page}>
      <NavigationBarWithTitle
        navigation={navigation}
        options={{}}
        leftButtonType="back"
        withShadow
        id={{titleId: transactionHistoryScreen.tabTitle}}
        title={say('past_transactions.price_history')}
        subtitle={listing.localizedTitle}
      />
      <ScrollView
        style={styles.page}
        contentContainerStyle={{gap: spacing('x3'), paddingTop: spacing('x4'), paddingBottom: bottom + spacing('x4')}}
        // What a tall phone shows whole is never scrolled.
        onContentSizeChange={(_, height) => height < Dimensions.get('window').height + AHEAD && viewModel.loadMore()}
        scrollEventThrottle={100}
        onScroll={({nativeEvent: {contentOffset, layoutMeasurement, contentSize}}) => {
          // Loads more once less than AHEAD is left below the visible part. With an offset of
          // 1000, a view of 800 and content of 2300, 1800 is past 1700 and the next rows are
          // added. Repeated calls do no harm, as loadMore stops when all rows are shown.
          if (contentOffset.y + layoutMeasurement.height > contentSize.height - AHEAD) viewModel.loadMore()
        }}
      >
        <TransactionControls
          listing={listing}
          market={market}
          say={say}
          selectedTabId={transactionType}
          crossTestID={viewIdOf(priceHistory.quickFilterChipsRemoval)}
          onChangeTab={type => viewModel.setTransactionType(type)}
          filters={filters}
          onApplyFilters={next => viewModel.setFilters(next)}
          onResetFilters={next => viewModel.setFilters(next)}
        />
        <Loaded load={viewModel.transactions} loading={<TransactionsToCome />} failed={Failed} empty={null}>
          {({isPartOnSite, lastUsedLocationLevel}) => (
            <>
              <TransactionList
                data={paginatedData}
                context={context}
                priceFilterKey={lastUsedLocationLevel}
                isPartOnSite={isPartOnSite}
                hasFilters={hasFilters(filters)}
              />
              {paginatedData.length > 0 && (
                <View style={{paddingHorizontal: spacing('x4')}}>
                  <PriceHistoryExplainer context={context} priceFilterKey={lastUsedLocationLevel} />
                </View>
              )}
            </>
          )}
        </Loaded>
      </ScrollView>
    </View>
  )
})

/**
 * Calls a hook while rendering, so it has to be used as a component, as Loaded gets it here, and
 * not called as a plain function.
 */
const Failed = (props: FailedProps) => (
  <View {...injectGroupId(useAutomationTest().priceHistory.errorView)}>
    <LoadFailure {...props} />
  </View>
)

const styles = StyleSheet.create({page: {flex: 1}})
