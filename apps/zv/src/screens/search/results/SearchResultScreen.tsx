import {observer} from 'mobx-react-lite'
import {useCallback, useEffect, useLayoutEffect, useRef} from 'react'
import {StyleSheet, View} from 'react-native'
import {AnalyticOrigin} from '@/core/analytics/AnalyticOrigin'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectGroupId} from '@/core/automation/injectViewId'
import {LIST_HEADER_HEIGHT} from '@/core/list/collapse'
import {PagedRows} from '@/core/list/PagedRows'
import type {RowsHandle} from '@/core/list/Rows.types'
import {useScrollPosition} from '@/core/list/useScrollPosition'
import {useCardProgress} from '@/core/navigation/stack/useCardProgress'
import {LoadFailure} from '@/core/result-views/LoadFailure'
import {useListerProfile} from '@zv/actions/agents/useListerProfile'
import {ContactAgentBottomSheet} from '@zv/actions/contact/ContactAgentBottomSheet'
import type {ContactSheetRef} from '@zv/actions/contact/contactSheet'
import {useAnalytics} from '@zv/analytics/useAnalytics'
import {AD_UNIT_ID} from '@zv/base/ads/adUnits'
import {useStore} from '@zv/base/hooks/useStore'
import {ROUTES} from '@zv/base/routes/routes'
import {filterTexts} from '@zv/criteria/texts/filterTexts'
import {Toast} from '@zv/kit/overlays/toast/Toast'
import {cardTexts} from '@zv/listing-card/texts/cardTexts'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import type {ScreenProps} from '@zv/navigation/ScreenProps'
import {useTabBarAnimation} from '@zv/navigation/tabs/TabBarAnimation'
import {BottomAd} from '../../ads/BottomAd'
import {searchOptionsTexts} from '../options/texts/searchOptionsTexts'
import {savedSearchTexts} from '../saved/texts/savedSearchTexts'
import {keyExtractor} from './cards/keyExtractor'
import {LIST_VIEWABILITY_CONFIG, PROMOTIONAL_SERVICES_INDEX} from './cards/listConstants'
import {SearchResultsScreenHeader} from './header/SearchResultsScreenHeader'
import {DataInsightsSnippets} from './insights/DataInsightsSnippets'
import {AbsoluteLoader} from './list/AbsoluteLoader'
import {cardOf} from './list/cardOf'
import {renderPreview} from './list/CardPreview'
import {ListHeader} from './list/ListHeader'
import {ListItem} from './list/ListItem'
import {FewHomes, NoHomes} from './list/NoHomes'
import {type OpenedCard, openListing} from './openListing'
import {PromotionalServices} from './services/PromotionalServices'
import {resultsTexts} from './texts/resultsTexts'
import {useLoadedResults} from './useLoadedResults'
import {useReportedResults} from './useReportedResults'
import {useSearch} from './useSearch'
import {useVerifiedListingModal} from './useVerifiedListingModal'

/** The height of a card, roughly. */
const ROW_HEIGHT = 525
/** Cards are flung past faster than they can be fetched. */
const ROWS_AHEAD = 25

export async function loadSearchResultScreen() {
  await Promise.all([resultsTexts.load(), filterTexts.load(), searchOptionsTexts.load(), savedSearchTexts.load(), cardTexts.load()])
  return SearchResultScreen
}

/** What a search found, as a list to go through. */
export const SearchResultScreen = observer(function SearchResultScreen({route: {params}, navigation}: ScreenProps<'SEARCH_RESULT'>) {
  const {viewModel, searchCriteria} = useSearch(params)
  const {headerTitle, hideQuickFilter, isNewLaunch, agent, alertMessage, isAdsSupported = true} = params ?? {}
  const {originPage = AnalyticOrigin.HomePage} = params ?? {}
  const scrollPosition = useScrollPosition()
  const {isNewSRPCardsEnabled, isPromotionalServicesEnabled} = useStore().appState
  const analytics = useAnalytics()
  const {searchResultScreen} = useAutomationTest()
  const reportSeen = useReportedResults(viewModel, params)
  const contactSheetRef: ContactSheetRef = useRef(null)
  const verified = useVerifiedListingModal()
  useLoadedResults(viewModel, searchCriteria)

  const rows = useRef<RowsHandle>(null)
  const shown = useRef(viewModel)
  useLayoutEffect(() => {
    // Another search begins at its top, however far somebody has read the one before.
    if (shown.current !== viewModel) rows.current?.scrollTo(0)
    shown.current = viewModel
  }, [viewModel])

  const open = useCallback(
    (card: OpenedCard) => openListing(card, {navigation, viewModel, params, analytics}),
    [navigation, viewModel, params, analytics],
  )
  const openProfile = useListerProfile(AnalyticOrigin.ListingSearch)
  const renderItem = useCallback(
    ({item, index}: {item: ListingRecord; index: number}) => (
      <>
        {isPromotionalServicesEnabled && index === PROMOTIONAL_SERVICES_INDEX ? <PromotionalServices /> : null}
        <ListItem
          {...{item, index, viewModel, isNewSRPCardsEnabled, contactSheetRef, originPage}}
          currentPage={isNewLaunch ? AnalyticOrigin.NewLaunches : AnalyticOrigin.ListingSearch}
          toggleVerifiedListingModal={verified.open}
          onItemPress={open}
          onAgentPress={openProfile}
        />
      </>
    ),
    [viewModel, isNewSRPCardsEnabled, isPromotionalServicesEnabled, verified.open, open, openProfile, isNewLaunch, originPage],
  )

  // A link that led here says why, such as that its own home is gone.
  useEffect(() => {
    if (alertMessage) Toast.show({props: {message: alertMessage}})
  }, [alertMessage])

  return (
    <View style={styles.page} {...injectGroupId(searchResultScreen.listContainer)}>
      <SearchResultsScreenHeader {...{scrollPosition, searchCriteria, headerTitle, hideQuickFilter}} viewModel={viewModel} />
      <PagedRows
        handle={rows}
        list={viewModel}
        keyOf={keyExtractor}
        kindOf={cardOf}
        renderItem={renderItem}
        renderPreview={renderPreview}
        rowHeight={ROW_HEIGHT}
        rowsAhead={ROWS_AHEAD}
        topInset={LIST_HEADER_HEIGHT}
        scrollPosition={scrollPosition}
        header={
          searchCriteria ? (
            <>
              <ListHeader {...{viewModel, searchCriteria, isNewLaunch, agent}} hideFilter={hideQuickFilter} />
              <DataInsightsSnippets viewModel={viewModel} />
            </>
          ) : null
        }
        loading={searchCriteria ? <AbsoluteLoader /> : null}
        failed={LoadFailure}
        end={
          <>
            {searchCriteria && !hideQuickFilter ? <FewHomes viewModel={viewModel} searchCriteria={searchCriteria} /> : null}
            {isAdsSupported ? <BottomAd units={AD_UNIT_ID} customTarget={viewModel.customTarget} /> : null}
          </>
        }
        empty={<NoHomes searchCriteria={hideQuickFilter ? undefined : searchCriteria} />}
        seen={isNewSRPCardsEnabled ? undefined : LIST_VIEWABILITY_CONFIG}
        onViewableChange={listings => {
          viewModel.setViewableListingIds(listings.map(({id}) => id))
          reportSeen(listings)
        }}
      />
      <ContactAgentBottomSheet ref={contactSheetRef} />
      {verified.modal}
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

const styles = StyleSheet.create({page: {flex: 1}})
