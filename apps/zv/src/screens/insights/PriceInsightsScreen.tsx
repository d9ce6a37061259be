/*
 * Shows how a listing's price compares with similar listings and past transactions. Route
 * parameters bring the listing and whatever is already known; from these one view model is built,
 * which both comparisons and the toggle share. After mounting it asks for what is missing. When
 * nothing can be shown, a single failure with a common retry replaces both comparisons; otherwise
 * each handles its own.
 */
import {observer} from 'mobx-react-lite'
import {useEffect, useState} from 'react'
import {ScrollView, StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectGroupId} from '@/core/automation/injectViewId'
import {figureText} from '@/core/insights/comparison/comparisonTexts'
import {askedFor, PriceInsightsType} from '@/core/insights/comparison/priceInsights'
import {PriceInsightsToggle} from '@/core/insights/comparison/PriceInsightsToggle'
import {LoadFailure} from '@/core/result-views/LoadFailure'
import {parseJson} from '@/core/storage/parseJson'
import {useVandra} from '@/design-system/theme/useVandra'
import {useAnalytics} from '@zv/analytics/useAnalytics'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import {NavigationBarWithTitle} from '@zv/navigation/bars/NavigationBarWithTitle'
import type {ScreenProps} from '@zv/navigation/ScreenProps'
import {useListingMapper} from '@zv/navigation/useListingMapper'
import {insightMembers} from './insightMembers'
import {PastTransactionPriceInsights} from './PastTransactionPriceInsights'
import type {KnownInsights} from './PriceInsightsViewModel'
import {SimilarListingsPriceInsights} from './SimilarListingsPriceInsights'
import {priceInsightsTexts} from './texts/priceInsightsTexts'

declare module '@zv/base/routes/routes' {
  // Merges this screen's parameters into the shared route table, so that navigating to it is
  // type-checked. It adds nothing at run time.
  interface RouteParams {
    PRICE_INSIGHTS_SCREEN: {
      listing?: ListingRecord
      /** The service's answer, from the shared listing page. */
      listingJson?: string
      /** What is known already, as JSON. */
      rawData?: string
      handlers?: {
        /** Who looks at prices by area here does so on the page below, too. */
        onTypeChange?: (type: PriceInsightsType) => void
      }
    }
  }
}

/**
 * Hands out the component only once its texts are loaded, since the first render already looks
 * them up.
 */
export async function loadPriceInsightsScreen() {
  await priceInsightsTexts.load()
  return PriceInsightsScreen
}

/** A listing's price between those of others. */
const PriceInsightsScreen = observer(function PriceInsightsScreen({navigation, route}: ScreenProps<'PRICE_INSIGHTS_SCREEN'>) {
  const {listing: record, listingJson, rawData, handlers} = route.params ?? {}
  // The listing can come as a record or as JSON. The cast rules out undefined for the code below,
  // so a route has to bring one of the two.
  const listing = useListingMapper(record, listingJson) as ListingRecord
  const {t} = useLocale()
  const {createPriceInsightsViewModel} = useStore(insightMembers)
  // Built once per mount, so results and the chosen type survive rerenders; parameters that change
  // later don't rebuild it. Missing or unparsable data gives an empty object, and then the view
  // model falls back to its defaults.
  const [viewModel] = useState(() => createPriceInsightsViewModel(listing, (parseJson(rawData) ?? {}) as KnownInsights))
  // Only loads that have no result yet are started, so insights handed over by the previous page
  // cost no request.
  useEffect(() => viewModel.start(), [viewModel])
  const {trackPriceInsights} = useAnalytics()
  const {priceInsightsScreen: ids} = useAutomationTest()
  const {bottom} = useSafeAreaInsets()
  const {spacing} = useVandra()

  // Depends on the chosen type as well as on the loads: an answer may have a metric for price and
  // none for area, so switching tabs can bring this up or clear it.
  const {failure} = viewModel
  // A price that can't be given becomes an empty array, which flatMap drops, so the joined
  // subtitle has no stray slash. With both it reads like 'S$ 1.10M / S$ 1,100 psf', with one just
  // that figure.
  const prices = [PriceInsightsType.Price, PriceInsightsType.Psf].flatMap(type => {
    const asked = askedFor(listing, type)
    return asked ? figureText(asked, type, t) : []
  })
  // Switching asks the service for nothing, because an insight carries the metrics of both types.
  // The page below is told too, if it passed a handler.
  const choose = (type: PriceInsightsType) => {
    viewModel.setPriceInsightType(type)
    handlers?.onTypeChange?.(type)
    const label = type === PriceInsightsType.Price ? 'ClickPrice' : 'ClickPSF'
    trackPriceInsights({listing, label, currentPage: 'ListingDetail', subPage: 'PriceInsights'})
  }
  return (
    <View style={styles.page}>
      <NavigationBarWithTitle
        navigation={navigation}
        options={{}}
        leftButtonType="back"
        withShadow
        title={t('price_insights.title')}
        subtitle={prices.join(' / ')}
        id={{titleId: ids.title}}
      />
      <ScrollView
        style={styles.page}
        contentContainerStyle={{padding: spacing('x4'), paddingBottom: bottom + spacing('x6'), gap: spacing('x6')}}
      >
        <PriceInsightsToggle listing={listing} id={ids.title} say={t} selectedTabId={viewModel.priceInsightType} onChangeTab={choose} />
        {failure ? (
          <View {...injectGroupId(`${ids.title}-error`)}>
            <LoadFailure failure={failure} onRetry={viewModel.retry} />
          </View>
        ) : (
          <>
            <SimilarListingsPriceInsights viewModel={viewModel} />
            {viewModel.showPastTransactions && <PastTransactionPriceInsights viewModel={viewModel} />}
          </>
        )}
      </ScrollView>
    </View>
  )
})

const styles = StyleSheet.create({page: {flex: 1}})
