import {attempt} from '@/core/async/attempt'
import {inject, injectable} from '@/core/container/injectable'
import {type FinanceDetails, portFinanceDetailsSyncSubject} from '@/core/change-streams/changeStreams'
import {afterFirstScreen} from '@/core/first-screen/firstScreen'
import {type FinancialForm, FinancialFormDao} from '@/core/storage/persistent/FinancialFormDao'
import {formatAmount} from '@/core/text/numbers'
import {AppInitializer} from './AppInitializer'
import {handOverOnce} from './storedEntry'

@injectable()
export class FinanceDetailsInitializer extends AppInitializer {
  constructor(@inject(FinancialFormDao) private readonly dao: FinancialFormDao) {
    super()
  }

  async execute() {
    portFinanceDetailsSyncSubject.subscribe(details => attempt(() => this.dao.update(formatLegacyData(details))))

    void afterFirstScreen().then(() =>
      attempt(() =>
        handOverOnce<{financialDetails: FinanceDetails}>('user-financial-details', async ({financialDetails}) => {
          if (financialDetails) await this.dao.update(formatLegacyData(financialDetails))
        }),
      ),
    )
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
