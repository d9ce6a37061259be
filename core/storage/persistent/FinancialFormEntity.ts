import {optional, text} from '../records/columns'
import {recordOf, tableScheme} from '../records/StoredRecord'

const financialFormTableScheme = tableScheme('financial_forms', {
  yearOfBirth: text(),
  /** Amounts are kept as the form shows them, "12,500". */
  monthlyIncome: text(),
  monthlyExpenses: text(),
  cash: text(),
  providentFund: optional(text()),
})

/** The user's finances; there is one at most. */
export class FinancialFormEntity extends recordOf(financialFormTableScheme) {}
