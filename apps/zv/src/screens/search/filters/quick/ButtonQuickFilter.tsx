/*
 * Draws the pill that leads to the filter screen for the view model's current search. It is an
 * observer, so the count in its title follows what the other pills change in the same criteria.
 */
import {observer} from 'mobx-react-lite'
import {Settings6SliderThreeOutline} from '@/design-system/icons/Settings6SliderThreeOutline'
import {useLocale} from '@zv/base/hooks/useLocale'
import {getFilterCount} from '@zv/criteria/filterCount'
import {useOpenFilters} from '../useOpenFilters'
import {QuickFilterButton} from './QuickFilterButton'
import type {QuickFilterProps} from './QuickFilterProps'

/** Leads to all filters, and says how many are on. */
export const ButtonQuickFilter = observer(function ButtonQuickFilter({row: {id, title}, viewModel}: QuickFilterProps) {
  const {t} = useLocale()
  const openFilters = useOpenFilters()
  // One number drives both title and highlight: 2 gives "Filters (2)" and a selected pill, 0 the
  // bare title.
  const count = getFilterCount(viewModel.searchCriteria)
  return (
    <QuickFilterButton
      id={id[0]}
      title={count ? `${t(title)} (${count})` : t(title)}
      selected={count > 0}
      prefixIcon={Settings6SliderThreeOutline}
      onPress={() => openFilters(viewModel.searchCriteria)}
    />
  )
})
