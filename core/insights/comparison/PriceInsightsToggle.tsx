/*
 * Offers two tabs that switch between whole prices and prices by area. It keeps no selection of
 * its own: the parent passes the selected type in and learns of a change through `onChangeTab`.
 */
import {sharedId} from '@/core/automation/sharedId'
import {TabsBackground} from '@/design-system/tabs/TabsBackground'
import type {Say} from '../texts/insightTexts'
import {askedFor, PriceInsightsType} from './priceInsights'

const TAB_WIDTH = 85

interface PriceInsightsToggleProps {
  /**
   * Taken from `askedFor`, so that the prop accepts what that function reads.
   */
  listing: Parameters<typeof askedFor>[0]
  id: string
  selectedTabId: PriceInsightsType
  onChangeTab: (type: PriceInsightsType) => void
  say: Say
}

/** Whole prices or prices by area, where the listing has both. */
export function PriceInsightsToggle({listing, id, selectedTabId, onChangeTab, say}: PriceInsightsToggleProps) {
  // `askedFor` gives 0 for a missing price by area, and a single kind of price leaves nothing to
  // switch.
  if (!askedFor(listing, PriceInsightsType.Psf)) return null
  return (
    <TabsBackground selectedTabId={selectedTabId} onChange={type => onChangeTab(type as PriceInsightsType)}>
      <TabsBackground.Tab
        id={PriceInsightsType.Price}
        label={say('currency_sign')}
        fixWidth={TAB_WIDTH}
        {...sharedId(`${id}-filter-tab`)}
      />
      <TabsBackground.Tab
        id={PriceInsightsType.Psf}
        label={say('price_insights.listing_details_psf')}
        fixWidth={TAB_WIDTH}
        {...sharedId(`${id}-filter-tab`)}
      />
    </TabsBackground>
  )
}
