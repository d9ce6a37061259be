import {useAtom} from 'jotai'
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import type {AppliedFilters} from '@/core/insights/transactions/filters'
import {Chip} from '@/design-system/chip/Chip'
import {Icon} from '@/design-system/icon/Icon'
import {ChevronDownSmallOutline} from '@/design-system/icons/ChevronDownSmallOutline'
import {useVandra} from '@/design-system/theme/useVandra'
import {LdpScreenTestId} from '../testIds'
import {listingText} from '../texts/listingText'
import {VandraBottomModalWrapper} from '../ui/VandraBottomModalWrapper'
import {FilterChipList} from './filters/FilterChipList'
import {ModalOptionsFilterView} from './filters/ModalOptionsFilterView'
import {appliedFiltersAtom, selectedTabIdAtom} from './pastTransactionsAtoms'
import {PriceHistoryToggle} from './PriceHistoryToggle'
import {tabName, usePriceWidgetEvent} from './usePriceWidgetEvent'

/** Which transactions are shown. The section and its full screen share the choice. */
export function TransactionControls({isOverSheet}: {isOverSheet?: boolean}) {
  const [tab, selectTab] = useAtom(selectedTabIdAtom)
  const [filters, setFilters] = useAtom(appliedFiltersAtom)
  const [isOpen, setOpen] = useState(false)
  const report = usePriceWidgetEvent()
  const {spacing} = useVandra()
  const apply = (filterMethod: 'chip' | 'modal') => (next: AppliedFilters) => {
    report('Apply Filter', {filters: next, filterMethod})
    setFilters(next)
  }
  return (
    <View style={{gap: spacing('x3')}}>
      <View style={[styles.row, {gap: spacing('x3'), paddingHorizontal: spacing('x4')}]}>
        <PriceHistoryToggle
          selectedTabId={tab}
          onChangeTab={pressed => {
            report(`Click ${tabName(pressed)}`, {tab: pressed})
            selectTab(pressed)
          }}
        />
        <Chip testID="filtersCta" aria-haspopup="dialog" onPress={() => setOpen(true)}>
          <Chip.Text>{listingText('past_transactions.filters')}</Chip.Text>
          <Icon icon={ChevronDownSmallOutline} width={20} height={20} />
        </Chip>
      </View>
      <FilterChipList filters={filters} setFilters={apply('chip')} />
      <VandraBottomModalWrapper
        id={LdpScreenTestId.propertyDetails}
        title={listingText('past_transactions.filters')}
        isVisible={isOpen}
        stackBehavior={isOverSheet ? 'push' : undefined}
        onClosePress={() => setOpen(false)}
      >
        <ModalOptionsFilterView
          filters={filters}
          onApplyFilters={next => {
            apply('modal')(next)
            setOpen(false)
          }}
          onResetFilters={setFilters}
        />
      </VandraBottomModalWrapper>
    </View>
  )
}

const styles = StyleSheet.create({row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'}})
