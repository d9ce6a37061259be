/*
 * Shows how the listing's price compares, in one block for similar listings and one for past
 * transactions. The section gives the result atom to ResultLoader, and Comparisons reads the same
 * atom to pass its data to Compared. Compared holds the chosen price type, which drives the
 * toggle, both texts, the reported events and what is handed to the insights screen. Each
 * Comparison shows its own text or its own failure, and retrying there sets the same atom as
 * retrying the whole section.
 */
import {useAtomValue, useSetAtom} from 'jotai'
import {type ReactNode, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {useScreenEventTracker} from '@/core/analytics/useScreenEventTracker'
import {ComparisonInsight} from '@/core/insights/comparison/ComparisonInsight'
import {noComparisonText, pastTransactionsText, similarListingsText} from '@/core/insights/comparison/comparisonTexts'
import {ComparisonToolTip} from '@/core/insights/comparison/ComparisonToolTip'
import {initializeTransactionFilter, type PriceInsight, PriceInsightsType} from '@/core/insights/comparison/priceInsights'
import {PriceInsightsToggle} from '@/core/insights/comparison/PriceInsightsToggle'
import {SHARED_ROUTES} from '@/core/navigation/routes'
import {usePush} from '@/core/navigation/usePush'
import {succeededOr} from '@/core/network/Result'
import {BriefFailure} from '@/core/result-views/BriefFailure'
import {failureReason} from '@/core/result-views/failureReason'
import {ResultLoader} from '@/core/result-views/ResultLoader'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {ownTransactionsResultAtom, reloadActionAtom} from '../price-history/pastTransactionsAtoms'
import {listingFactsAtom, listingUiAtom} from '../state/listingUi'
import {useCommonTracker} from '../state/useCommonTracker'
import {LdpScreenTestId} from '../testIds'
import {insightText as say, listingText} from '../texts/listingText'
import {ListingAttributePreview} from '../ui/ListingAttributePreview'
import type {Outcome, PriceInsights as Insights} from './LoadPriceInsightsUseCase'
import {priceInsightsResultAtom} from './priceInsightsResultAtom'
import {PriceInsightsToCome} from './PriceInsightsToCome'

const ids = LdpScreenTestId.priceComparison

/** Whether the price is high or low. */
export function PriceInsights() {
  // The gap spaces the parts of the section, so the title's bottom margin and the button's top
  // margin are set to 0 to avoid adding to it.
  const {spacing} = useVandra()
  return (
    <ListingAttributePreview style={{gap: spacing('x4')}}>
      <ListingAttributePreview.Title style={{marginBottom: 0}}>{listingText('price_insights.title')}</ListingAttributePreview.Title>
      <ResultLoader
        atom={priceInsightsResultAtom}
        LoadingComponent={PriceInsightsToCome}
        FailureComponent={BriefFailure}
        onRetry={useSetAtom(reloadActionAtom)}
      >
        <Comparisons />
      </ResultLoader>
    </ListingAttributePreview>
  )
}

function Comparisons() {
  // The atom's type still allows loading and failure at this point, so the status is checked again
  // and anything but a success draws nothing.
  const result = useAtomValue(priceInsightsResultAtom)
  return result.status === 'success' ? <Compared {...result.data} /> : null
}

function Compared({similarListings, pastTransactions}: Insights) {
  // Failed outcomes become undefined for the events and the handover, while the blocks below get
  // the outcomes themselves, as they have to show the exception.
  const similarListingPriceInsights = succeededOr(similarListings, undefined)
  const pastTransactionPriceInsights = pastTransactions && succeededOr(pastTransactions, undefined)
  const listing = useAtomValue(listingFactsAtom)
  const {rawString} = useAtomValue(listingUiAtom).listing
  // This level comes from the listing's own transactions, not from the comparison, and goes into
  // the past text and the handover. It is undefined when those transactions didn't load.
  const lastUsedLevel = succeededOr(useAtomValue(ownTransactionsResultAtom), undefined)?.lastUsedLocationLevel
  // Kept in this component, so it starts at the whole price again whenever the component is
  // mounted anew.
  const [type, setType] = useState<PriceInsightsType>(PriceInsightsType.Price)
  const track = useScreenEventTracker()
  const tracker = useCommonTracker()
  // May be empty, in which case the button further down isn't drawn.
  const openInsights = usePush(SHARED_ROUTES.PRICE_INSIGHTS_SCREEN)

  // The type is a parameter because a press on the toggle reports the new type before `type` has
  // changed.
  const report = (action: string, shown: PriceInsightsType) => {
    // A price 20% below the median goes out as "-20%". A failed comparison, a missing one and one
    // without this figure all go out as "0%", the same as a price that equals the median.
    const percent = (insight?: PriceInsight) => `${insight?.[shown]?.percentage ?? 0}%`
    track('PriceInsights', {
      ...tracker,
      action,
      subPageType: 'Listing Detail',
      eventData: {
        priceType: shown === PriceInsightsType.Price ? 'total' : 'psf',
        similarListings: percent(similarListingPriceInsights),
        pastTransactions: percent(pastTransactionPriceInsights),
      },
    })
  }
  // A failed past comparison is still an object, so its block appears with heading and retry. Only
  // an undefined one leaves the block out.
  return (
    <>
      <PriceInsightsToggle
        listing={listing}
        id={ids.title}
        say={say}
        selectedTabId={type}
        onChangeTab={pressed => {
          // Both the action and the figures follow the tab that was pressed, not the one shown
          // until now.
          report(pressed === PriceInsightsType.Price ? 'Click_Price' : 'Click_PSF', pressed)
          setType(pressed)
        }}
      />
      <Comparison
        title={say('price_insights.similar_listing_comparison')}
        tooltipText={say('price_insights.similar_listing_explanation')}
        outcome={similarListings}
      >
        {insight => (
          <ComparisonInsight
            id={{icon: `${ids.similarListing}-icon`, text: `${ids.similarListing}-text`}}
            comparison={similarListingsText({listing, insight, type, say})}
            emptyText={noComparisonText({listing, insight, say}, false)}
          />
        )}
      </Comparison>
      {pastTransactions && (
        <Comparison
          title={say(listing.isRent ? 'price_insights.past_rentals_comparison' : 'price_insights.past_sales_comparison')}
          tooltipText={say(listing.isRent ? 'price_insights.past_rentals_explanation' : 'price_insights.past_sales_explanation')}
          outcome={pastTransactions}
        >
          {insight => (
            <ComparisonInsight
              id={{icon: `${ids.pastTransaction}-icon`, text: `${ids.pastTransaction}-text`}}
              comparison={pastTransactionsText({listing, insight, type, say, level: lastUsedLevel})}
              emptyText={noComparisonText({listing, insight, say}, true)}
            />
          )}
        </Comparison>
      )}
      {openInsights && (
        <ListingAttributePreview.Button
          text={listingText('price_insights.see_more_insights')}
          testID={ids.seeMoreInsights}
          style={{marginTop: 0}}
          onPress={() => {
            report('Click_SeeMore', type)
            // JSON.stringify drops undefined values, so a comparison that failed is simply absent
            // from what the next screen reads.
            const handover = {
              similarListingPriceInsights,
              pastTransactionPriceInsights,
              lastUsedLevel,
              transactionFilter: initializeTransactionFilter(listing),
              isRent: listing.isRent,
              priceInsightType: type,
            }
            // The handler travels beside the JSON because a function can't be serialized. As it is
            // setType itself, a type chosen on the other screen moves the toggle here, without an
            // event from this component.
            openInsights({listingJson: rawString, rawData: JSON.stringify(handover), handlers: {onTypeChange: setType}})
          }}
        />
      )}
    </>
  )
}

interface ComparisonProps {
  title: string
  /** What the figures are. */
  tooltipText: string
  outcome: Outcome
  /**
   * Called only with an insight that loaded, so the callers need no case for failures.
   */
  children: (insight: PriceInsight) => ReactNode
}

function Comparison({title, tooltipText, outcome, children}: ComparisonProps) {
  const {spacing} = useVandra()
  // Setting this atom doesn't say which comparison failed, so a retry isn't limited to the block
  // it was pressed in.
  const retry = useSetAtom(reloadActionAtom)
  return (
    <View style={{gap: spacing('x1')}}>
      <View style={[styles.heading, {gap: spacing('x2')}]}>
        <Text typography="label/m" role="heading" aria-level={3} style={styles.title}>
          {title}
        </Text>
        <ComparisonToolTip title={title} tooltipText={tooltipText} say={say} />
      </View>
      {outcome.status === 'success' ? (
        children(outcome.data)
      ) : (
        <BriefFailure exception={outcome.exception} reason={failureReason(outcome.exception)} retry={retry} />
      )}
    </View>
  )
}

/**
 * A long title shrinks and wraps instead of pushing the tooltip's button out of the row.
 */
const styles = StyleSheet.create({heading: {flexDirection: 'row', alignItems: 'center'}, title: {flexShrink: 1}})
