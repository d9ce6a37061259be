import type {Intent} from '@/core/insights/transactions/filters'
import {ListingIntent} from '@/core/market-data/codes'
import {TabsBackground} from '@/design-system/tabs/TabsBackground'
import {listingText} from '../texts/listingText'

const TAB_WIDTH = 85

interface PriceHistoryToggleProps {
  selectedTabId: Intent
  onChangeTab: (tab: Intent) => void
}

export const PriceHistoryToggle = ({selectedTabId, onChangeTab}: PriceHistoryToggleProps) => (
  <TabsBackground selectedTabId={selectedTabId} onChange={tab => onChangeTab(tab as Intent)}>
    <TabsBackground.Tab id={ListingIntent.Sale} label={listingText('past_transactions.buy')} fixWidth={TAB_WIDTH} />
    <TabsBackground.Tab id={ListingIntent.Rent} label={listingText('past_transactions.rent')} fixWidth={TAB_WIDTH} />
  </TabsBackground>
)
