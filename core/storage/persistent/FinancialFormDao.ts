/*
 * Keeps a single financial form in the persistent database. `update` writes the row that
 * `observeFinancialForm` delivers to its subscribers.
 */
import type {Observable} from 'rxjs'
import {inject, injectable} from '@/core/container/injectable'
import {FinancialFormEntity} from './FinancialFormEntity'
import {PersistentDatabase} from './PersistentDatabase'

export interface FinancialForm {
  yearOfBirth: string
  monthlyIncome: string
  monthlyExpenses: string
  cash: string
  providentFund?: string | null
}

@injectable('Singleton')
export class FinancialFormDao {
  constructor(@inject(PersistentDatabase) private readonly database: PersistentDatabase) {}

  /** Empty, or the one form there is: now, and after every change. */
  observeFinancialForm(): Observable<FinancialFormEntity[]> {
    return this.database.table(FinancialFormEntity).observeAll()
  }

  async update({yearOfBirth, monthlyIncome, monthlyExpenses, cash, providentFund}: FinancialForm): Promise<void> {
    // Fields are picked by name, so extra properties of the passed object don't reach the row.
    const values = {yearOfBirth, monthlyIncome, monthlyExpenses, cash, providentFund}
    // The fixed id makes a second update overwrite the first instead of adding another form.
    await this.database.table(FinancialFormEntity).upsert([{id: '1', builder: draft => draft.assign(values)}])
  }
}
