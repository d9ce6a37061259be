/*
 * Shows the contents of the filter sheet and collects choices in a draft until they are applied.
 * Each control reports its new value to change, which merges it into pending, and the controls are
 * drawn from pending again. Apply hands the whole draft to the caller, while clearing empties the
 * draft and tells the caller in the same press. Which sections and sizes are offered depends on
 * the listing, the market and the intent.
 */
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {sharedId} from '@/core/automation/sharedId'
import type {AnyListing} from '@/core/listing/ListingFacts'
import type {Market} from '@/core/market-data/types'
import {isRangeInputValid} from '@/core/text/numbers'
import {Button} from '@/design-system/button/Button'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import type {Say} from '../texts/insightTexts'
import {
  type AppliedFilters,
  bedroomFilterOptions,
  flatTypeFilterOptions,
  hasBedroomFilter,
  type Intent,
  noFilters,
  sizeOptionsOf,
} from './filters'
import {InputFiltersItem} from './InputFiltersItem'
import {OptionsFilterItem} from './OptionsFilterItem'

interface ModalOptionsFilterViewProps {
  listing: AnyListing
  /**
   * Matters just for the bedroom section: rentals in the market 'my' go without it.
   */
  market: Market
  /**
   * Decides together with the listing which sizes are offered: a landed house gets land sizes for
   * a sale and the residential list for a rental.
   */
  intent: Intent
  say: Say
  filters: AppliedFilters
  onApplyFilters: (filters: AppliedFilters) => void
  /** Takes effect at once; the sheet stays. */
  onResetFilters: (filters: AppliedFilters) => void
}

/**
 * Pairs of code and text name, such as '5 Room' and '5-room', in the order they are declared,
 * which is also the order of the chips.
 */
const flatTypes = Object.entries(flatTypeFilterOptions)

/** What transactions can be told apart by. Nothing changes outside before it is applied. */
export function ModalOptionsFilterView({
  say,
  listing,
  market,
  intent,
  filters,
  onApplyFilters,
  onResetFilters,
}: ModalOptionsFilterViewProps) {
  // The prop seeds the draft when the view mounts. While it stays mounted, the draft goes its own
  // way.
  const [pending, setPending] = useState(filters)
  const {spacing} = useVandra()
  // Overwrites the named fields and keeps the others. An explicit undefined counts as a value, so
  // {minSize: undefined} lifts the lower limit. It builds on the draft of the current render, so
  // fields that change together belong in one call.
  const change = (part: AppliedFilters) => setPending({...pending, ...part})
  // One list serves both ends of the range, so they are always picked on the same scale.
  const sizes = sizeOptionsOf(listing, intent)
  // Judges the two ends together. The alert and the Apply button both hang on it, so a draft that
  // fails cannot be applied from here.
  const isValid = isRangeInputValid(pending.minSize, pending.maxSize)
  return (
    <View {...sharedId('pastTransactionFilterModal')} style={{gap: spacing('x5')}}>
      {hasBedroomFilter(listing, market, intent) ? (
        <OptionsFilterItem
          testID="filterBedroom"
          title={say('past_transactions.filter_bedroom')}
          data={bedroomFilterOptions.map(code => ({code, text: code}))}
          selectedOptions={pending.bedroom}
          onSelectionChange={bedroom => change({bedroom})}
        />
      ) : null}
      {listing.isHdb ? (
        <OptionsFilterItem
          testID="filterFlatType"
          title={say('past_transactions.hdb_flat_type')}
          data={flatTypes.map(([code, name]) => ({code, text: say(`past_transactions.flat_types.${name}`)}))}
          selectedOptions={pending.hdbFlatType}
          onSelectionChange={hdbFlatType => change({hdbFlatType})}
        />
      ) : null}
      <View {...sharedId('filterSize')} style={{gap: spacing('x3')}}>
        <Text typography="label/m">{say('past_transactions.size')}</Text>
        <View style={[styles.row, {gap: spacing('x3')}]}>
          <InputFiltersItem
            say={say}
            id="minsize"
            testID="minTestId-input"
            title={say('past_transactions.min')}
            placeholder={say('past_transactions.no_min')}
            value={pending.minSize}
            options={sizes}
            onChange={minSize => change({minSize})}
          />
          <InputFiltersItem
            say={say}
            id="maxsize"
            testID="maxTestId-input"
            title={say('past_transactions.max')}
            placeholder={say('past_transactions.no_max')}
            value={pending.maxSize}
            options={sizes}
            onChange={maxSize => change({maxSize})}
          />
        </View>
        {isValid ? null : (
          <Text role="alert" typography="caption/xs" color="text/error/primary">
            {say('past_transactions.error_min_value')}
          </Text>
        )}
      </View>
      <View {...sharedId('bottom-shelf')} style={[styles.row, {gap: spacing('x3')}]}>
        <Button
          type="secondary"
          style={styles.half}
          {...sharedId('bottom-shelf-left-button')}
          onPress={() => {
            // Replaces the draft instead of going through change: noFilters names no sizes, so
            // merging it would leave a minimum of '500' standing. The caller's reset alone would
            // not do, since pending does not follow the prop.
            setPending(noFilters)
            onResetFilters(noFilters)
          }}
        >
          <Button.Text>{say('past_transactions.clear_all')}</Button.Text>
        </Button>
        <Button disabled={!isValid} style={styles.half} {...sharedId('bottom-shelf-right-button')} onPress={() => onApplyFilters(pending)}>
          <Button.Text>{say('past_transactions.apply')}</Button.Text>
        </Button>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({row: {flexDirection: 'row'}, half: {flex: 1, flexBasis: 0}})
