/*
 * Switches between sales and rentals with two tabs whose ids are the intents themselves, so the
 * chosen id can be passed on without translation. The caller holds the selection.
 */
import {sharedId} from '@/core/automation/sharedId'
import {ListingIntent} from '@/core/market-data/codes'
import {TabsBackground} from '@/design-system/tabs/TabsBackground'
import type {Say} from '../texts/insightTexts'
import type {Intent} from './filters'

/**
 * Shared by both tabs, so they stay equally wide however long their labels are.
 */
const TAB_WIDTH = 85

interface PriceHistoryToggleProps {
  say: Say
  selectedTabId: Intent
  /**
   * The tab's id is cast to Intent on the way here, which holds as long as every tab takes its id
   * from ListingIntent.
   */
  onChangeTab: (tab: Intent) => void
}

export const PriceHistoryToggle = ({say, selectedTabId, onChangeTab}: PriceHistoryToggleProps) => (
  <TabsBackground selectedTabId={selectedTabId} onChange={tab => onChangeTab(tab as Intent)}>
    <TabsBackground.Tab
      {...sharedId('buyTab')}
      contentProps={sharedId('sale-intent')}
      id={ListingIntent.Sale}
      label={say('past_transactions.buy')}
      fixWidth={TAB_WIDTH}
    />
    <TabsBackground.Tab
      {...sharedId('rentTab')}
      contentProps={sharedId('rent-intent')}
      id={ListingIntent.Rent}
      label={say('past_transactions.rent')}
      fixWidth={TAB_WIDTH}
    />
  </TabsBackground>
)
