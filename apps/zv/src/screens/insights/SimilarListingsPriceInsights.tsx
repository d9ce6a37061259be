/*
 * Fills the shared comparison block with the prices of similar listings and adds a button that
 * opens exactly those listings as a search. The ids for that search come with the insight itself,
 * so nothing more is asked for before navigating. A click also reports how the price stands in
 * both comparisons, not just in this one.
 */
import {useNavigation} from '@react-navigation/native'
import {observer} from 'mobx-react-lite'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectViewId} from '@/core/automation/injectViewId'
import {similarListingsText} from '@/core/insights/comparison/comparisonTexts'
import type {PriceInsight} from '@/core/insights/comparison/priceInsights'
import {ListingIntent} from '@/core/market-data/codes'
import {Button} from '@/design-system/button/Button'
import {useAnalytics} from '@zv/analytics/useAnalytics'
import {useLocale} from '@zv/base/hooks/useLocale'
import {ROUTES} from '@zv/base/routes/routes'
import {SearchCriteria} from '@zv/criteria/SearchCriteria'
import type {AppNavigation} from '@zv/navigation/ScreenProps'
import {getPriceInsightAnalytics} from './getPriceInsightAnalytics'
import {Insights} from './Insights'
import type {PriceInsightsViewModel} from './PriceInsightsViewModel'

/** A search takes no more. */
const MOST_IDS = 300

/** The price beside those of similar homes on offer. */
export const SimilarListingsPriceInsights = observer(function SimilarListingsPriceInsights({
  viewModel,
}: {
  viewModel: PriceInsightsViewModel
}) {
  const {listing, priceInsightType: type} = viewModel
  const {t, currentLocale: locale} = useLocale()
  const {priceInsightsScreen: ids} = useAutomationTest()
  const navigation = useNavigation<AppNavigation>()
  const {trackPriceInsights} = useAnalytics()

  // Missing ids count as none.
  function seeListings({similarListingIds = []}: PriceInsight) {
    // The spread has to come first: it supplies the defaults of the commercial or residential
    // market, and the fields after it replace the listing type and ids. Ids are cut to the limit
    // and turned into strings, so [8, 9] becomes ['8', '9'], and of 350 ids the first 300 are
    // searched.
    const searchCriteria = new SearchCriteria({
      ...(listing.isCommercial ? SearchCriteria.newCommercial({locale}) : SearchCriteria.newResidential()),
      listing_type: listing.isRent ? ListingIntent.Rent : ListingIntent.Sale,
      listing_id: similarListingIds.slice(0, MOST_IDS).map(String),
    })
    // Push puts a new results screen on the stack even if one is already there, so going back
    // returns to this comparison.
    navigation.push(ROUTES.SEARCH_RESULT_HOME_STACK, {
      searchCriteria,
      headerTitle: t('price_insights.similar_properties'),
      hiddenFilters: ['location', 'newProject', 'auctionProperties'],
      hideQuickFilter: true,
      originPage: 'SimilarProperties',
    })
    // Both loads are read at the moment of the click, so the event tells how they stand then, for
    // the type chosen at the last render.
    trackPriceInsights({
      listing,
      label: 'ClickSimilarListings',
      priceType: type,
      currentPage: 'ListingDetail',
      subPage: 'PriceInsights',
      similarListings: getPriceInsightAnalytics(viewModel.similarListings, type),
      pastTransactions: getPriceInsightAnalytics(viewModel.pastTransactions, type),
    })
  }

  // The block calls its child only when it has a metric, and the length check here also leaves out
  // the button when the insight names no listings, as the search would have no ids to go by.
  return (
    <Insights
      id={ids.similarListing}
      title={t('price_insights.similar_listing_comparison')}
      tooltipText={t('price_insights.similar_listing_explanation')}
      viewModel={viewModel}
      load={viewModel.similarListings}
      comparisonOf={insight => similarListingsText({listing, insight, type, say: t})}
      emptyText={t('price_insights.empty_similar_price_insights')}
      countText={count => t('price_insights.number_transaction_listing', {count})}
    >
      {insight =>
        insight.similarListingIds?.length ? (
          <Button
            type="secondary"
            small
            size="medium"
            style={{alignSelf: 'flex-start'}}
            onPress={() => seeListings(insight)}
            {...injectViewId(ids.seeSimilarListing)}
          >
            <Button.Text>{t('price_insights.see_similar_listings')}</Button.Text>
          </Button>
        ) : null
      }
    </Insights>
  )
})
