import {Button} from '@/design-system/button/Button'
import {SearchMagnifyingGlassOutline} from '@/design-system/icons/SearchMagnifyingGlassOutline'
import {textsFrom} from '@kvt/base/texts'
import {EmptyView} from '@kvt/kit/EmptyView'
import {usePush} from '@kvt/navigation/usePush'
import {defaultFilters, offerOf, type FiltersModel} from '@kvt/search/FiltersModel'
import type {Search} from '@kvt/search/Search'

const t = textsFrom({
  buy: 'Nothing found',
  rent: 'Nothing found',
  subsale: 'No subsale properties found',
  new: 'No new launches found',
  auction: 'Nothing found at auction',
  error_no_results_subtitle: 'Try another place, or fewer filters.',
  clear_filters: 'Clear filters',
  search_again: 'Search again',
})

interface NoResultsProps {
  search: Search
  onFilter: (filters: FiltersModel) => void
}

/** Stands in place of the results, with the ways on. */
export function NoResults({search, onFilter}: NoResultsProps) {
  const openSearch = usePush('Search')
  const {filters} = search
  const {microChannelCombination} = filters
  const none = {...defaultFilters(filters.channel), microChannelCombination}
  const isFiltered = JSON.stringify(filters) !== JSON.stringify(none)
  return (
    <EmptyView icon={SearchMagnifyingGlassOutline} title={t(offerOf(filters))} text={t('error_no_results_subtitle')}>
      {isFiltered && (
        <Button onPress={() => onFilter(none)}>
          <Button.Text>{t('clear_filters')}</Button.Text>
        </Button>
      )}
      <Button type={isFiltered ? 'secondary' : 'primary'} onPress={() => openSearch({search, isNavigateFromSearchResults: true})}>
        <Button.Text>{t('search_again')}</Button.Text>
      </Button>
    </EmptyView>
  )
}
