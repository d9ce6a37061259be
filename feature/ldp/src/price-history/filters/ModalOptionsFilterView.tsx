import {useAtomValue} from 'jotai'
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {
  type AppliedFilters,
  bedroomFilterOptions,
  flatTypeFilterOptions,
  noFilters,
  sizeOptionsOf,
} from '@/core/insights/transactions/filters'
import {Button} from '@/design-system/button/Button'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {listingFactsAtom} from '../../state/listingUi'
import {listingText} from '../../texts/listingText'
import {selectedTabIdAtom, withBedroomFilterAtom} from '../pastTransactionsAtoms'
import {InputFiltersItem} from './InputFiltersItem'
import {OptionsFilterItem} from './OptionsFilterItem'

interface ModalOptionsFilterViewProps {
  filters: AppliedFilters
  onApplyFilters: (filters: AppliedFilters) => void
  /** Takes effect at once; the sheet stays. */
  onResetFilters: (filters: AppliedFilters) => void
}

const flatTypes = Object.entries(flatTypeFilterOptions)

/** What transactions can be told apart by. Nothing changes outside before it is applied. */
export function ModalOptionsFilterView({filters, onApplyFilters, onResetFilters}: ModalOptionsFilterViewProps) {
  const listing = useAtomValue(listingFactsAtom)
  const tab = useAtomValue(selectedTabIdAtom)
  const withBedroomFilter = useAtomValue(withBedroomFilterAtom)
  const [pending, setPending] = useState(filters)
  const {spacing} = useVandra()
  const change = (part: AppliedFilters) => setPending({...pending, ...part})
  const sizes = sizeOptionsOf(listing, tab)
  return (
    <View style={{gap: spacing('x5')}}>
      {withBedroomFilter ? (
        <OptionsFilterItem
          testID="filterBedroom"
          title={listingText('past_transactions.filter_bedroom')}
          data={bedroomFilterOptions.map(code => ({code, text: code}))}
          selectedOptions={pending.bedroom}
          onSelectionChange={bedroom => change({bedroom})}
        />
      ) : null}
      {listing.isHdb ? (
        <OptionsFilterItem
          testID="filterFlatType"
          title={listingText('past_transactions.hdb_flat_type')}
          data={flatTypes.map(([code, name]) => ({code, text: listingText(`past_transactions.flat_types.${name}`)}))}
          selectedOptions={pending.hdbFlatType}
          onSelectionChange={hdbFlatType => change({hdbFlatType})}
        />
      ) : null}
      <View style={{gap: spacing('x3')}}>
        <Text typography="label/m">{listingText('past_transactions.size')}</Text>
        <View style={[styles.row, {gap: spacing('x3')}]}>
          <InputFiltersItem
            fieldId="minsize"
            title={listingText('past_transactions.min')}
            placeholder={listingText('past_transactions.no_min')}
            value={pending.minSize}
            options={sizes}
            onChange={minSize => change({minSize})}
          />
          <InputFiltersItem
            fieldId="maxsize"
            title={listingText('past_transactions.max')}
            placeholder={listingText('past_transactions.no_max')}
            value={pending.maxSize}
            options={sizes}
            onChange={maxSize => change({maxSize})}
          />
        </View>
      </View>
      <View style={[styles.row, {gap: spacing('x3')}]}>
        <Button
          type="secondary"
          style={styles.half}
          testID="bottom-shelf-left-button"
          onPress={() => {
            setPending(noFilters)
            onResetFilters(noFilters)
          }}
        >
          <Button.Text>{listingText('past_transactions.clear_all')}</Button.Text>
        </Button>
        <Button style={styles.half} testID="bottom-shelf-right-button" onPress={() => onApplyFilters(pending)}>
          <Button.Text>{listingText('past_transactions.apply')}</Button.Text>
        </Button>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({row: {flexDirection: 'row'}, half: {flex: 1, flexBasis: 0}})
