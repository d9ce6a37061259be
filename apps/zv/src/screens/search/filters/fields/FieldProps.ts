import type {FilterRow} from '@zv/criteria/config/filterRows'
import type {FilterFieldsModel} from '../FilterFieldsModel'

/** What every filter is drawn from: its row of the configuration, and the search that it reads and changes. */
export interface FieldProps {
  row: FilterRow
  viewModel: FilterFieldsModel
  /** Automation ids differ there from those on the page of filters. */
  isBelowPill?: boolean
  /** One press is the whole choice, also on what is chosen already. */
  onChoose?: () => void
}
