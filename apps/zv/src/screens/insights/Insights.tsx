/*
 * Renders one titled comparison block for whichever load it is given. Loaded switches between
 * placeholder, failure and figures, and the render function then sorts the figures again: unusable
 * ones go back to the failure view, none at all give a bare sentence, the rest give a framed graph
 * with a count. The price type comes from the shared view model, so one switch changes the metric,
 * the graph and the wording together. Retrying here restarts this block's load alone.
 */
import {observer} from 'mobx-react-lite'
import {type ReactNode, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {injectGroupId, injectViewId, viewIdOf} from '@/core/automation/injectViewId'
import {priceInsightsScreen} from '@/core/automation/tables/finance'
import {ComparisonInsight} from '@/core/insights/comparison/ComparisonInsight'
import type {ComparisonText} from '@/core/insights/comparison/comparisonTexts'
import {ComparisonToolTip} from '@/core/insights/comparison/ComparisonToolTip'
import {PriceInsightGraph} from '@/core/insights/comparison/PriceInsightGraph'
import {askedFor, type PriceInsight} from '@/core/insights/comparison/priceInsights'
import {type FailedProps, Loaded} from '@/core/loading/Loaded'
import {LoadFailure} from '@/core/result-views/LoadFailure'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {useLocale} from '@zv/base/hooks/useLocale'
import {InsightsToCome} from './InsightsToCome'
import type {PriceInsightsViewModel} from './PriceInsightsViewModel'

interface InsightsProps {
  id: string
  title: string
  /** What the figures are. */
  tooltipText: string
  viewModel: PriceInsightsViewModel
  load: PriceInsightsViewModel['similarListings']
  comparisonOf: (insight: PriceInsight) => ComparisonText | undefined
  /** Said when there is nothing to compare with. */
  emptyText: string
  countText: (count: number) => string
  /**
   * Called with the insight only when there is a metric for the chosen type, so what it renders
   * never stands beside an empty or failed comparison.
   */
  children?: (insight: PriceInsight) => ReactNode
}

/**
 * Builds a component that has the id baked in, because Loaded is handed a component to render and
 * not an element. The test id comes after the spread props, so it wins over one passed in.
 */
const failedAs = (id: string) =>
  function Failed(props: FailedProps) {
    return (
      <View {...injectGroupId(`${id}-error`)}>
        <LoadFailure isRow {...props} testIDs={{retry: viewIdOf(`${id}-${priceInsightsScreen.retryButton}`)}} />
      </View>
    )
  }

/** A listing's price among others of one kind: in words, and on a graph. */
export const Insights = observer(function Insights({id, title, tooltipText, viewModel, load, ...content}: InsightsProps) {
  const {comparisonOf, emptyText, countText, children} = content
  // Reading the type here, in the observer's own render, is what redraws the block when the reader
  // switches between price and area.
  const {listing, priceInsightType: type} = viewModel
  const {t} = useLocale()
  // Made once per mount: a new function on each render would be a new component type to React,
  // which would remount the failure view each time. A later change of id therefore doesn't reach
  // it.
  const [Failed] = useState(() => failedAs(id))
  const {color, spacing, borderRadius, cardBorderRadius} = useVandra()
  const frame = {
    gap: spacing('x4'),
    padding: spacing('x4'),
    borderColor: color('border/active/secondary'),
    borderRadius: borderRadius(cardBorderRadius()),
  }
  return (
    <View style={{gap: spacing('x3')}}>
      <View style={[styles.row, {gap: spacing('x2')}]}>
        <Text typography="label/m" role="heading" aria-level={2} style={styles.title} {...injectViewId(id)}>
          {title}
        </Text>
        <ComparisonToolTip title={title} tooltipText={tooltipText} say={t} />
      </View>
      <Loaded load={load} loading={<InsightsToCome id={`${id}-loading`} />} failed={Failed} empty={null}>
        {insight => {
          const metric = insight[type]
          // Must come before the check for a missing metric. With a count of 2 and no metric for
          // the chosen type the answer is broken and can be asked for again; with a count of 0 it
          // isn't, and falls through to the sentence below.
          if (viewModel.isBroken(load)) return <Failed failure="failed" onRetry={() => void load.start()} />
          const comparison = (
            <ComparisonInsight
              id={{icon: `${id}-icon`, text: `${id}-comparisonText`}}
              comparison={comparisonOf(insight)}
              emptyText={emptyText}
            />
          )
          // Reached without a metric only when the count isn't above 0, so frame, graph, count and
          // children are left out.
          if (!metric) return comparison
          return (
            <>
              <View style={[styles.frame, frame]}>
                {comparison}
                <PriceInsightGraph id={`${id}-graph`} metric={metric} asked={askedFor(listing, type)} type={type} say={t} />
                <Text typography="caption/xs" color="text/active/secondary" {...injectViewId(`${id}-count`)}>
                  {countText(insight.count)}
                </Text>
              </View>
              {children?.(insight)}
            </>
          )
        }}
      </Loaded>
    </View>
  )
})

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center'},
  title: {flex: 1},
  frame: {borderWidth: 1},
})
