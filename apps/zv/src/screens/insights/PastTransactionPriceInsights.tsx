/*
 * Fills the shared comparison block with the past transactions of a listing, worded for rentals or
 * sales. The load and the chosen type come from the view model, so this component asks for nothing
 * itself. The button to the price history stands outside the block and stays whatever state the
 * load is in.
 */
import {useNavigation} from '@react-navigation/native'
import {observer} from 'mobx-react-lite'
import {View} from 'react-native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {noComparisonText, pastTransactionsText} from '@/core/insights/comparison/comparisonTexts'
import {succeededOr} from '@/core/network/Result'
import {Button} from '@/design-system/button/Button'
import {useLocale} from '@zv/base/hooks/useLocale'
import {ROUTES} from '@zv/base/routes/routes'
import type {AppNavigation} from '@zv/navigation/ScreenProps'
import {Insights} from './Insights'
import type {PriceInsightsViewModel} from './PriceInsightsViewModel'

/** The price beside what was paid for similar homes. */
export const PastTransactionPriceInsights = observer(function PastTransactionPriceInsights({
  viewModel,
}: {
  viewModel: PriceInsightsViewModel
}) {
  // The view model turns a missing level into an empty string, which is falsy in the check for the
  // empty text below.
  const {listing, lastUsedLevel: level, priceInsightType: type, pastTransactions} = viewModel
  const {t} = useLocale()
  const navigation = useNavigation<AppNavigation>()
  const {priceInsightsScreen: ids} = useAutomationTest()
  // The empty text is put together outside the render function that receives the insight, so the
  // answer is read from the result here; it is undefined while loading and after a failure.
  const known = succeededOr(pastTransactions.result, undefined)
  const texts = listing.isRent
    ? ({
        title: 'past_rentals_comparison',
        tooltip: 'past_rentals_explanation',
        count: 'number_rentals',
      } as const)
    : ({title: 'past_sales_comparison', tooltip: 'past_sales_explanation', count: 'number_sales'} as const)
  // Without a level the view model may hold a successful count of 0 that no service gave. The
  // level is checked as well as the answer, so that this reads as a failed comparison and not as a
  // place without sales.
  return (
    <View style={{gap: 12}}>
      <Insights
        id={ids.pastTransaction}
        title={t(`price_insights.${texts.title}`)}
        tooltipText={t(`price_insights.${texts.tooltip}`)}
        viewModel={viewModel}
        load={pastTransactions}
        comparisonOf={insight => pastTransactionsText({listing, insight, type, say: t, level})}
        // Nobody has looked where it isn't known in which place.
        emptyText={level && known ? noComparisonText({listing, insight: known, say: t}, true) : t('price_insights.comparison_failed')}
        countText={count => t(`price_insights.${texts.count}`, {count})}
      />
      <Button
        small
        type="secondary"
        size="medium"
        style={{alignSelf: 'flex-start'}}
        onPress={() => navigation.navigate(ROUTES.TRANSACTION_HISTORY_SCREEN, {listing})}
      >
        <Button.Text>{t('past_transactions.price_history')}</Button.Text>
      </Button>
    </View>
  )
})
