import {filter} from 'rxjs'
import {attempt} from '@/core/async/attempt'
import {inject, injectable} from '@/core/container/injectable'
import {backportFinanceDetailsSyncSubject, type FinanceDetails, portFinanceDetailsSyncSubject} from '@/core/change-streams/changeStreams'
import {readFinanceDetails} from '@/core/finance/readFinanceDetails'
import {afterFirstScreen} from '@/core/first-screen/firstScreen'
import {type FinancialForm, FinancialFormDao} from '@/core/storage/persistent/FinancialFormDao'
import {formatAmount} from '@/core/text/numbers'
import {asyncStorage} from '@/platform/async-storage'
import {AppInitializer} from './AppInitializer'
import {handOverOnce, storedEntry} from './storedEntry'

interface Entry {
  financialDetails: unknown
}

const ENTRY = 'user-financial-details'

@injectable()
export class FinanceDetailsInitializer extends AppInitializer {
  constructor(@inject(FinancialFormDao) private readonly dao: FinancialFormDao) {
    super()
  }

  async execute() {
    portFinanceDetailsSyncSubject.subscribe(details => attempt(() => this.dao.update(formatLegacyData(details))))

    void afterFirstScreen().then(() => attempt(() => handOverOnce<Entry>(ENTRY, entry => this.take(entry))))

    // Neither layer sees by itself what somebody changes in another tab.
    asyncStorage.changesElsewhere.pipe(filter(key => key === ENTRY)).subscribe(() =>
      attempt(async () => {
        const details = await this.take(storedEntry<Entry>(ENTRY))
        if (details) backportFinanceDetailsSyncSubject.next(details)
      }),
    )
  }

  private async take({financialDetails}: Partial<Entry>) {
    const details = readFinanceDetails(financialDetails)
    if (details) await this.dao.update(formatLegacyData(details))
    return details
  }
}

/** The older layer keeps numbers, the form its texts. */
function formatLegacyData(details: FinanceDetails<number | string>): FinancialForm {
  const amount = (value: number | string) => formatAmount(String(value))
  return {
    yearOfBirth: String(details.yearOfBirth),
    monthlyIncome: amount(details.monthlyIncome),
    monthlyExpenses: amount(details.monthlyExpenses),
    cash: amount(details.cash),
    providentFund: amount(details.providentFund),
  }
}
