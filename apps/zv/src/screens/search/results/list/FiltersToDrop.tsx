/*
 * Offers the active filters of a search as rows that can be pressed, each with the number of homes
 * that would be found without it. The rows come from the same filters that a press resets, while
 * the numbers come from a separate view model that is loaded with the same criteria. Rows and
 * numbers are matched by position, so the order of the filters has to hold between asking and
 * drawing.
 */
import {observer} from 'mobx-react-lite'
import {StyleSheet, View} from 'react-native'
import {useLoad} from '@/core/loading/useLoad'
import {formatThousands} from '@/core/text/numbers'
import {Card} from '@/design-system/card/Card'
import {Icon} from '@/design-system/icon/Icon'
import {CrossedSmallDeleteRemoveOutline} from '@/design-system/icons/CrossedSmallDeleteRemoveOutline'
import {DefaultSurfaceForeground} from '@/design-system/surface/DefaultSurfaceForeground'
import {Text} from '@/design-system/text/Text'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import type {FilterId} from '@zv/criteria/filterFields'
import type {SearchCriteria} from '@zv/criteria/SearchCriteria'
import {activeFilters} from '../../filters/activeFilters'
import {useFiltersOf} from '../../filters/useFiltersOf'
import {searchMembers} from '../../searchMembers'

interface FiltersToDropProps {
  searchCriteria: SearchCriteria
  /** Of some homes that are there, only those filters are named that hide others. */
  found?: number
}

/** Each filter of a search that finds little, and how many homes there are without it. A press takes it off. */
export const FiltersToDrop = observer(function FiltersToDrop({searchCriteria, found = 0}: FiltersToDropProps) {
  const {t, currentLocale} = useLocale()
  const {createFilterViewModel} = useStore(searchMembers)
  const filters = useFiltersOf(searchCriteria)
  const ways = activeFilters(filters, t).map(({description, row}) => ({name: description, ids: row.id as readonly FilterId[]}))
  // The ids are gathered before the new entry is added, so it holds those of the single filters
  // only. With one filter it would merely repeat that row.
  if (ways.length > 1) ways.push({name: t('all_filters'), ids: ways.flatMap(({ids}) => ids)})
  // One request for each way, and a single failure fails them all. The criteria go along as text,
  // since the same object can change inside, as it does when the order is set.
  const counts = useLoad(() => {
    const counter = createFilterViewModel()
    counter.loadSearchCriteria(searchCriteria)
    return Promise.all(ways.map(({ids}) => counter.countWithout(ids)))
  }, JSON.stringify(searchCriteria)).result

  // Until all numbers are there, or if they fail, the count stays undefined and the row does
  // without a number.
  const rows = ways.map((way, index) => ({...way, count: counts.status === 'success' ? counts.data[index] : undefined}))
  // With 2 homes found, a filter whose count is 5 stays and one whose count is 2 goes. An unknown
  // count passes for 0, so in that case nothing shows until the numbers arrive. With none found,
  // every row shows at once.
  const useful = found ? rows.filter(({count = 0}) => count > found) : rows
  if (!useful.length) return null
  return (
    <View style={styles.rows}>
      {found ? <Text typography="label/m">{t('see_more_without')}</Text> : null}
      {useful.map(({name, ids, count}) => {
        const left = count === undefined ? '' : t('homes_without_filter', {count, number: formatThousands(count, currentLocale)})
        return (
          <Card.Pressable
            key={name}
            role="button"
            aria-label={[t('remove_choice', {name}), left].filter(Boolean).join(', ')}
            foregroundColor={DefaultSurfaceForeground}
            style={styles.row}
            onPress={() => filters.resetValue(ids)}
          >
            <Icon icon={CrossedSmallDeleteRemoveOutline} width={16} height={16} />
            <Text typography="body/s" style={styles.name}>
              {name}
            </Text>
            <Text typography="label/s" color={count ? 'text/active/primary' : 'text/active/secondary'}>
              {left}
            </Text>
          </Card.Pressable>
        )
      })}
    </View>
  )
})

const styles = StyleSheet.create({
  rows: {gap: 8},
  row: {flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 48, paddingHorizontal: 12, paddingVertical: 8},
  name: {flex: 1},
})
