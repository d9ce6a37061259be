import {textsFrom} from '@kvt/base/texts'
import {SortButton} from '@kvt/kit/SortButton'
import type {SortOrder} from '@kvt/search/Search'

const t = textsFrom({
  default_sort: 'Recommended',
  most_recent_sort: 'Newest first',
  lowest_price_sort: 'Lowest price',
  highest_price_sort: 'Highest price',
  max_built_up_size_sort: 'Largest first',
  min_built_up_size_sort: 'Smallest first',
})

const orders = [
  ['default', t('default_sort')],
  ['mostRecent', t('most_recent_sort')],
  ['lowestPrice', t('lowest_price_sort')],
  ['highestPrice', t('highest_price_sort')],
  ['largestBuiltupSize', t('max_built_up_size_sort')],
  ['smallestBuiltupSize', t('min_built_up_size_sort')],
] as const

interface SortProps {
  sortOrder: SortOrder | null
  onChange: (sortOrder: SortOrder) => void
}

/** In which order the homes come. */
export const Sort = ({sortOrder, onChange}: SortProps) => (
  <SortButton orders={orders} current={sortOrder ?? 'default'} onChange={onChange} />
)
