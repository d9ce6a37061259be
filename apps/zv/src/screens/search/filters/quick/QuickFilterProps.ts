import type {FilterRow} from '@zv/criteria/config/filterRows'
import type {SearchFilterViewModel} from '../SearchFilterViewModel'

/** What every pill is drawn from. */
export interface QuickFilterProps {
  row: FilterRow
  viewModel: SearchFilterViewModel
}
