/*
 * Keeps the finance form in the database and the older layer's stream of finance details in step.
 * Changes from the older layer are written from the start on. After the first screen, what that
 * layer had stored by itself is taken over, and then the stream follows the form.
 */
import {firstValueFrom, map} from 'rxjs'
import {attempt} from '@/core/async/attempt'
import {financeDetails, type FinanceDetails, portFinanceDetailsSyncSubject} from '@/core/change-streams/changeStreams'
import {inject, injectable} from '@/core/container/injectable'
import {readFinanceDetails} from '@/core/finance/readFinanceDetails'
import {afterFirstScreen} from '@/core/first-screen/firstScreen'
import {type FinancialForm, FinancialFormDao} from '@/core/storage/persistent/FinancialFormDao'
import {formatAmount} from '@/core/text/numbers'
import {AppInitializer} from './AppInitializer'
import {follow} from './follow'
import {handOver} from './storedEntry'

@injectable()
export class FinanceDetailsInitializer extends AppInitializer {
  constructor(@inject(FinancialFormDao) private readonly dao: FinancialFormDao) {
    super()
  }

  async execute() {
    portFinanceDetailsSyncSubject.subscribe(details => attempt(() => this.dao.update(formatLegacyData(details))))

    void afterFirstScreen().then(async () => {
      // Comes before following, so that the stream begins with what was handed over. A failure in
      // here doesn't keep the stream from following.
      await attempt(() => handOver<{financialDetails: unknown}>('user-financial-details', entry => this.take(entry)))
      follow(this.dao.observeFinancialForm().pipe(map(([form]) => readFinanceDetails(form))), financeDetails)
    })
  }

  private async take({financialDetails}: {financialDetails?: unknown}) {
    const details = readFinanceDetails(financialDetails)
    const [newer] = await firstValueFrom(this.dao.observeFinancialForm())
    // A form that is already in the database wins over the older entry. Details that can't be
    // read, such as a year of birth alone, are not saved.
    if (details && !newer) await this.dao.update(formatLegacyData(details))
  }
}

/** The older layer reckons with numbers, the form keeps its texts. */
function formatLegacyData(details: FinanceDetails): FinancialForm {
  const amount = (value: number) => formatAmount(String(value))
  return {
    yearOfBirth: String(details.yearOfBirth),
    monthlyIncome: amount(details.monthlyIncome),
    monthlyExpenses: amount(details.monthlyExpenses),
    cash: amount(details.cash),
    providentFund: amount(details.providentFund),
  }
}
