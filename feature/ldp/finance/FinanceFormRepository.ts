import {map, type Observable} from 'rxjs'
import {inject, injectable} from '@/core/container/injectable'
import {type FinancialForm, FinancialFormDao} from '@/core/storage/persistent/FinancialFormDao'

/** What the user has told of their finances. */
@injectable()
export class FinanceFormRepository {
  constructor(@inject(FinancialFormDao) private readonly dao: FinancialFormDao) {}

  /** Undefined while nothing is told. */
  observeForm(): Observable<FinancialForm | undefined> {
    return this.dao.observeFinancialForm().pipe(map(([form]) => form && plain(form)))
  }

  setFinancialForm(form: FinancialForm): Promise<void> {
    return this.dao.update(form)
  }
}

/** A stored row changes under the eyes of its readers. */
const plain = ({yearOfBirth, monthlyIncome, monthlyExpenses, cash, providentFund}: FinancialForm): FinancialForm => ({
  yearOfBirth,
  monthlyIncome,
  monthlyExpenses,
  cash,
  providentFund,
})
