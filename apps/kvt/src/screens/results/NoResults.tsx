import {observer} from 'mobx-react-lite'
import {StyleSheet, View} from 'react-native'
import {Button} from '@/design-system/button/Button'
import {SearchMagnifyingGlassOutline} from '@/design-system/icons/SearchMagnifyingGlassOutline'
import {Text} from '@/design-system/text/Text'
import {textsFrom} from '@kvt/base/texts'
import {EmptyView} from '@kvt/kit/EmptyView'
import {usePush} from '@kvt/navigation/usePush'
import {defaultFilters, offerOf, type FiltersModel} from '@kvt/search/FiltersModel'
import type {Search} from '@kvt/search/Search'
import type {ItemsProvider} from './ItemsProvider'

const t = textsFrom({
  buy: 'Nothing found',
  rent: 'Nothing found',
  subsale: 'No subsale properties found',
  new: 'No new launches found',
  auction: 'Nothing found at auction',
  error_no_results_subtitle: 'Try another place, or fewer filters.',
  few_results: 'To see more, try another place or fewer filters.',
  clear_filters: 'Clear filters',
  search_again: 'Search again',
})

interface NoResultsProps {
  search: Search
  onFilter: (filters: FiltersModel) => void
}

/** So few that somebody will want more. */
const FEW = 3

/** Stands in place of the results, with the ways on. */
export const NoResults = (props: NoResultsProps) => (
  <EmptyView icon={SearchMagnifyingGlassOutline} title={t(offerOf(props.search.filters))} text={t('error_no_results_subtitle')}>
    <WaysOn {...props} />
  </EmptyView>
)

/** Below a handful of results the page isn't just white. */
export const FewResults = observer(function FewResults({list, ...props}: NoResultsProps & {list: ItemsProvider}) {
  if (!list.data.length || list.data.length > FEW) return null
  return (
    <View style={styles.few}>
      <Text typography="body/s" color="text/active/secondary" style={styles.text}>
        {t('few_results')}
      </Text>
      <WaysOn {...props} />
    </View>
  )
})

function WaysOn({search, onFilter}: NoResultsProps) {
  const openSearch = usePush('Search')
  const {filters} = search
  const {microChannelCombination} = filters
  const none = {...defaultFilters(filters.channel), microChannelCombination}
  const isFiltered = JSON.stringify(filters) !== JSON.stringify(none)
  return (
    <>
      {isFiltered && (
        <Button onPress={() => onFilter(none)}>
          <Button.Text>{t('clear_filters')}</Button.Text>
        </Button>
      )}
      <Button type={isFiltered ? 'secondary' : 'primary'} onPress={() => openSearch({search, isNavigateFromSearchResults: true})}>
        <Button.Text>{t('search_again')}</Button.Text>
      </Button>
    </>
  )
}

const styles = StyleSheet.create({few: {gap: 16, padding: 24}, text: {textAlign: 'center'}})
