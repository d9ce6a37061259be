/*
 * Turns the applied filters into a row of chips, where crossing one out hands the caller the
 * filters that remain. chipsOf pairs every chip's text with its rest, a complete set of filters
 * lacking just that choice, so a press needs no further working out. The list keeps no state: it
 * is drawn anew from the filters it is given, and setFilters is the way a change gets out.
 */
import {ScrollView} from 'react-native'
import {sharedId} from '@/core/automation/sharedId'
import {formatThousands} from '@/core/text/numbers'
import {DeletableChips} from '@/design-system/selection/chips/DeletableChips'
import {useVandra} from '@/design-system/theme/useVandra'
import type {Say} from '../texts/insightTexts'
import {type AppliedFilters, flatTypeFilterOptions} from './filters'

interface FilterChipListProps {
  say: Say
  filters: AppliedFilters
  setFilters: (filters: AppliedFilters) => void
  /** Of the crosses, each with its place. */
  crossTestID?: string
}

/** The filters that are set, each with the way to be rid of it. */
export function FilterChipList({say, filters, setFilters, crossTestID = 'filterChipItem'}: FilterChipListProps) {
  const {spacing} = useVandra()
  const chips = chipsOf(filters, say)
  // With no chips there is no scroll view either, so the row takes no empty space among its
  // neighbours.
  if (chips.length === 0) return null
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={{gap: spacing('x2'), paddingHorizontal: spacing('x4')}}
    >
      <DeletableChips onSelectionChange={({value}) => setFilters(chips[value].rest)}>
        {chips.map(({text}, index) => (
          <DeletableChips.View
            key={text}
            value={index}
            aria-label={say('past_transactions.remove_filter', {name: text})}
            crossProps={sharedId(`${crossTestID}-${index}`)}
          >
            <DeletableChips.View.Label>{text}</DeletableChips.View.Label>
          </DeletableChips.View>
        ))}
      </DeletableChips>
    </ScrollView>
  )
}

/**
 * The position in this array is the chip's value, by which the press handler finds its rest. Flat
 * types come first, then bedrooms, then one chip for both size limits together.
 */
function chipsOf(filters: AppliedFilters, say: Say) {
  // Absent lists count as empty. They are copied before sorting, since sort works in place and
  // would reorder the caller's filters.
  const {hdbFlatType = [], bedroom = [], minSize, maxSize} = filters
  // A missing limit becomes NaN here, which sizeFilterText takes for no limit.
  const size = sizeFilterText(Number(minSize), Number(maxSize), say)
  return [
    ...[...hdbFlatType]
      .sort()
      .map(code => ({text: formatHdb(code, say), rest: {...filters, hdbFlatType: hdbFlatType.filter(one => one !== code)}})),
    ...[...bedroom].sort().map(code => ({text: formatRoom(code, say), rest: {...filters, bedroom: bedroom.filter(one => one !== code)}})),
    ...(size ? [{text: size, rest: {...filters, minSize: undefined, maxSize: undefined}}] : []),
  ]
}

/**
 * Expects a key of flatTypeFilterOptions: '5 Room' gives '5-room', which picks the inner text that
 * is then set into the outer one.
 */
function formatHdb(code: string, say: Say) {
  const name = flatTypeFilterOptions[code as keyof typeof flatTypeFilterOptions]
  return say('past_transactions.hdb_flat', {type: say(`past_transactions.flat_types.${name}`)})
}

/**
 * '5+' needs a text of its own, because Number('5+') is NaN and no count; '3' is passed as the
 * count 3.
 */
const formatRoom = (code: string, say: Say) =>
  code === '5+' ? say('past_transactions.five_or_more_bedrooms') : say('past_transactions.bedroom', {count: Number(code)})

/** A limit that is no number, or 0, is none. */
function sizeFilterText(min: number, max: number, say: Say) {
  // Adds the unit. In a range just the upper end goes through it: 500 to 1000 gives a bare 500 and
  // a 1000 with its unit.
  const formatSize = (value: number) => say('past_transactions.transaction_history_sqft', {value: formatThousands(value)})
  if (min && max) return say('past_transactions.range_min_max', {value1: formatThousands(min), value2: formatSize(max)})
  if (min) return say('past_transactions.range_min', {value: formatSize(min)})
  return max ? say('past_transactions.range_max', {value: formatSize(max)}) : ''
}
