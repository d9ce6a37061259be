import {map, type Observable} from 'rxjs'
import type {FinanceDetails} from '@/core/change-streams/changeStreams'
import {inject, injectable} from '@/core/container/injectable'
import {type FinancialForm, FinancialFormDao} from '@/core/storage/persistent/FinancialFormDao'
import {amountOf} from './affordability'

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

/** The form's numbers. */
export const detailsOf = (form: FinancialForm): FinanceDetails => ({
  yearOfBirth: amountOf(form.yearOfBirth),
  monthlyIncome: amountOf(form.monthlyIncome),
  monthlyExpenses: amountOf(form.monthlyExpenses),
  cash: amountOf(form.cash),
  providentFund: amountOf(form.providentFund),
})

/** A stored row changes under the eyes of its readers. */
const plain = ({yearOfBirth, monthlyIncome, monthlyExpenses, cash, providentFund}: FinancialForm): FinancialForm => ({
  yearOfBirth,
  monthlyIncome,
  monthlyExpenses,
  cash,
  providentFund,
})
