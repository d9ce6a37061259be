import {observer} from 'mobx-react-lite'
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {LIST_HEADER_HEIGHT} from '@/core/list/collapse'
import {usePageTitle} from '@/core/navigation/usePageTitle'
import {LiveView} from '@/design-system/internal/Live'
import {Text} from '@/design-system/text/Text'
import {textsFrom} from '@kvt/base/texts'
import {offerOf} from '@kvt/search/FiltersModel'
import type {Search, SortOrder} from '@kvt/search/Search'
import type {ItemsProvider} from './ItemsProvider'
import {Sort} from './Sort'
import {whereabouts} from './whereabouts'

const t = textsFrom({
  search_results: 'Search results',
  buy_one: '{{number}} property for sale',
  buy_other: '{{number}} properties for sale',
  buy_gone_one: '{{number}} property for sale or sold',
  buy_gone_other: '{{number}} properties for sale or sold',
  rent_gone_one: '{{number}} property for rent or rented out',
  rent_gone_other: '{{number}} properties for rent or rented out',
  subsale_one: '{{number}} subsale property',
  subsale_other: '{{number}} subsale properties',
  new_one: '{{number}} new launch',
  new_other: '{{number}} new launches',
  auction_one: '{{number}} property at auction',
  auction_other: '{{number}} properties at auction',
  rent_one: '{{number}} property for rent',
  rent_other: '{{number}} properties for rent',
})

/** How far the button of the order reaches beyond its line. */
const SORT_INSET = 6

interface HeaderItemProps {
  itemsProvider: ItemsProvider
  search: Search
  onSort: (sortOrder: SortOrder) => void
}

/** How many homes were found, and where; and the order that they come in. */
export const HeaderItem = observer(function HeaderItem({itemsProvider, search, onSort}: HeaderItemProps) {
  const {data, itemCount: count, firstPage} = itemsProvider
  const where = whereabouts(search, firstPage)
  const [sortSize, setSortSize] = useState<{width: number; height: number}>()
  const offer = offerOf(search.filters)
  const kind = search.filters.transactedIncluded && (offer === 'buy' || offer === 'rent') ? (`${offer}_gone` as const) : offer
  const found = data.length > 0 ? t(kind, {count, number: count.toLocaleString('en')}) : undefined
  // The count of an earlier search would be wrong.
  usePageTitle(found ? [found, where].filter(Boolean).join(' ') : t('search_results'))
  return (
    <View style={styles.row}>
      {found && (
        <>
          <LiveView role="status" style={styles.text}>
            <View style={styles.count}>
              <Text role="heading" aria-level={1} typography="label/m">
                {found}
              </Text>
              {sortSize && <View style={{width: sortSize.width, height: sortSize.height - 2 * SORT_INSET}} />}
            </View>
            {where && (
              <Text typography="body/xs" numberOfLines={2}>
                {where}
              </Text>
            )}
          </LiveView>
          <View style={styles.sort} onLayout={({nativeEvent}) => setSortSize(nativeEvent.layout)}>
            <Sort sortOrder={search.sortOrder} onChange={onSort} />
          </View>
        </>
      )}
    </View>
  )
})

const styles = StyleSheet.create({
  row: {marginTop: LIST_HEADER_HEIGHT, paddingHorizontal: 16, paddingTop: 8, paddingBottom: 16},
  text: {gap: 6},
  // Leaves room for the order: beside the count or, for want of it, above. The places have the whole width, below both.
  count: {flexDirection: 'row', flexWrap: 'wrap-reverse', justifyContent: 'space-between'},
  sort: {position: 'absolute', top: 8 - SORT_INSET, right: 16 - 8},
})
