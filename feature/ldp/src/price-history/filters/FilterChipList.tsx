import {ScrollView} from 'react-native'
import {type AppliedFilters, flatTypeFilterOptions} from '@/core/insights/transactions/filters'
import {formatThousands} from '@/core/text/numbers'
import {DeletableChips} from '@/design-system/selection/chips/DeletableChips'
import {useVandra} from '@/design-system/theme/useVandra'
import {LdpScreenTestId} from '../../testIds'
import {listingText} from '../../texts/listingText'

interface FilterChipListProps {
  filters: AppliedFilters
  setFilters: (filters: AppliedFilters) => void
}

/** The filters that are set, each with the way to be rid of it. */
export function FilterChipList({filters, setFilters}: FilterChipListProps) {
  const {spacing} = useVandra()
  const chips = chipsOf(filters)
  if (chips.length === 0) return null
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={{gap: spacing('x2'), paddingHorizontal: spacing('x4')}}
    >
      <DeletableChips onSelectionChange={({value}) => setFilters(chips[value].rest)}>
        {chips.map(({text}, index) => (
          <DeletableChips.View key={text} value={index} testID={`${LdpScreenTestId.filterChipItem}-${index}`}>
            <DeletableChips.View.Label>{text}</DeletableChips.View.Label>
          </DeletableChips.View>
        ))}
      </DeletableChips>
    </ScrollView>
  )
}

function chipsOf(filters: AppliedFilters) {
  const {hdbFlatType = [], bedroom = [], minSize, maxSize} = filters
  const size = sizeFilterText(Number(minSize), Number(maxSize))
  return [
    ...[...hdbFlatType]
      .sort()
      .map(code => ({text: formatHdb(code), rest: {...filters, hdbFlatType: hdbFlatType.filter(one => one !== code)}})),
    ...[...bedroom].sort().map(code => ({text: formatRoom(code), rest: {...filters, bedroom: bedroom.filter(one => one !== code)}})),
    ...(size ? [{text: size, rest: {...filters, minSize: undefined, maxSize: undefined}}] : []),
  ]
}

function formatHdb(code: string) {
  const name = flatTypeFilterOptions[code as keyof typeof flatTypeFilterOptions]
  return listingText('past_transactions.hdb_flat', {type: listingText(`past_transactions.flat_types.${name}`)})
}

const formatRoom = (code: string) =>
  code === '5+' ? listingText('past_transactions.five_or_more_bedrooms') : listingText('past_transactions.bedroom', {count: Number(code)})

/** A limit that is no number, or 0, is none. */
function sizeFilterText(min: number, max: number) {
  const formatSize = (value: number) => listingText('past_transactions.transaction_history_sqft', {value: formatThousands(value)})
  if (min && max) return listingText('past_transactions.range_min_max', {value1: formatThousands(min), value2: formatSize(max)})
  if (min) return listingText('past_transactions.range_min', {value: formatSize(min)})
  return max ? listingText('past_transactions.range_max', {value: formatSize(max)}) : ''
}
