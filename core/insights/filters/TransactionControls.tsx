/*
 * Puts the switch between sales and rentals, the button for the filter sheet and the chips of the
 * applied filters together. Applied filters and the selected tab live with the caller, and only
 * the open state of the sheet is kept here. New filters leave by two roads, a crossed-out chip or
 * the sheet's Apply, and are labelled accordingly. A reset takes a third road and leaves the sheet
 * open.
 */
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {sharedId} from '@/core/automation/sharedId'
import type {AnyListing} from '@/core/listing/ListingFacts'
import type {Market} from '@/core/market-data/types'
import {CardSheet} from '@/core/sheets/CardSheet'
import {Chip} from '@/design-system/chip/Chip'
import {Icon} from '@/design-system/icon/Icon'
import {ChevronDownSmallOutline} from '@/design-system/icons/ChevronDownSmallOutline'
import {useVandra} from '@/design-system/theme/useVandra'
import type {Say} from '../texts/insightTexts'
import {FilterChipList} from './FilterChipList'
import type {AppliedFilters, Intent} from './filters'
import {ModalOptionsFilterView} from './ModalOptionsFilterView'
import {PriceHistoryToggle} from './PriceHistoryToggle'

interface TransactionControlsProps {
  listing: AnyListing
  market: Market
  say: Say
  /**
   * Also the intent of the filter sheet, where it decides on the sizes and the bedroom section.
   */
  selectedTabId: Intent
  onChangeTab: (tab: Intent) => void
  filters: AppliedFilters
  /**
   * The filters are the complete new set in either case, not the difference from the old one.
   */
  onApplyFilters: (filters: AppliedFilters, filterMethod: 'chip' | 'modal') => void
  /** Takes effect while the sheet is still open. */
  onResetFilters: (filters: AppliedFilters) => void
  /**
   * If left out, FilterChipList falls back on its own default.
   */
  crossTestID?: string
}

/** Which transactions are shown: sales or rentals, and of what kind of home. */
export function TransactionControls({
  selectedTabId,
  onChangeTab,
  filters,
  onApplyFilters,
  crossTestID,
  ...props
}: TransactionControlsProps) {
  // Read from props rather than taken out in the signature, because the filter view receives say
  // through the spread of props and would otherwise go without it.
  const {say} = props
  const [isOpen, setOpen] = useState(false)
  const {spacing} = useVandra()
  return (
    <View style={{gap: spacing('x3')}}>
      <View style={[styles.row, {gap: spacing('x3'), paddingHorizontal: spacing('x4')}]}>
        <PriceHistoryToggle say={say} selectedTabId={selectedTabId} onChangeTab={onChangeTab} />
        <Chip {...sharedId('filtersCta')} aria-haspopup="dialog" onPress={() => setOpen(true)}>
          <Chip.Text>{say('past_transactions.filters')}</Chip.Text>
          <Icon icon={ChevronDownSmallOutline} width={20} height={20} />
        </Chip>
      </View>
      <FilterChipList say={say} filters={filters} setFilters={next => onApplyFilters(next, 'chip')} crossTestID={crossTestID} />
      <CardSheet
        title={say('past_transactions.filters')}
        titleProps={sharedId('propertyDetails-title')}
        closeButtonProps={sharedId('propertyDetails-button')}
        isVisible={isOpen}
        stackBehavior="replace"
        onClosePress={() => setOpen(false)}
      >
        <ModalOptionsFilterView
          {...props}
          intent={selectedTabId}
          filters={filters}
          onApplyFilters={next => {
            // Unlike a reset, applying also closes the sheet, which the filter view cannot do
            // itself.
            onApplyFilters(next, 'modal')
            setOpen(false)
          }}
        />
      </CardSheet>
    </View>
  )
}

const styles = StyleSheet.create({row: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between'}})
