import {observer} from 'mobx-react-lite'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {pastTransactionsText} from '@/core/insights/comparison/comparisonTexts'
import {useLocale} from '@zv/base/hooks/useLocale'
import {Insights} from './Insights'
import type {PriceInsightsViewModel} from './PriceInsightsViewModel'

/** The price beside what was paid for similar homes. */
export const PastTransactionPriceInsights = observer(function PastTransactionPriceInsights({
  viewModel,
}: {
  viewModel: PriceInsightsViewModel
}) {
  const {listing, lastUsedLevel: level, priceInsightType: type, pastTransactions} = viewModel
  const {t} = useLocale()
  const {priceInsightsScreen: ids} = useAutomationTest()
  const texts = listing.isRent
    ? ({
        title: 'past_rentals_comparison',
        tooltip: 'past_rentals_explanation',
        empty: 'empty_historical_rentals',
        count: 'number_rentals',
      } as const)
    : ({title: 'past_sales_comparison', tooltip: 'past_sales_explanation', empty: 'empty_historical_sales', count: 'number_sales'} as const)
  return (
    <Insights
      id={ids.pastTransaction}
      title={t(`price_insights.${texts.title}`)}
      tooltipText={t(`price_insights.${texts.tooltip}`)}
      viewModel={viewModel}
      load={pastTransactions}
      comparisonOf={insight => pastTransactionsText({listing, insight, type, say: t, level})}
      // Nobody has looked where it isn't known in which place.
      emptyText={t(level ? `price_insights.${texts.empty}` : 'price_insights.comparison_failed')}
      countText={count => t(`price_insights.${texts.count}`, {count})}
    />
  )
})
