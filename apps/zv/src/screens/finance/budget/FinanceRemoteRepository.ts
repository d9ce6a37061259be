/*
 * Sends the finance requests: two for the cheapest loan package, one for how much somebody may
 * borrow. The package requests pass their query through the mappers of `bestRateParams` and go out
 * by the inherited `ask` and `get`, while the affordability request builds its own post. It keeps
 * no answer; `FinanceRepository` reads the results and holds the rate.
 */
import type {PropertyType} from '@/core/finance/loanTerms'
import {attempt, record} from '@/core/older/network/attempt'
import {buildConfig} from '@/platform/build-config'
import {FinanceServiceRepository} from '../FinanceServiceRepository'
import {mapBestInterestRateV1ApiParams, mapBestInterestRateV2ApiParams} from './bestRateParams'

export interface BudgetQuestion {
  /** The first of January will do. */
  dob: string
  fixedMonthlyIncome: number
  totalOtherLoanEmi: number
  downpaymentCash: number
  propertyPrice: number
  propertyType: PropertyType
}

/** What banks ask for a loan, and how much they lend to whom. */
export class FinanceRemoteRepository extends FinanceServiceRepository {
  /**
   * The query's type is taken from the mapper, so a change there reaches the callers. Fields of
   * the answer are optional, and whoever reads them has to allow for gaps.
   */
  fetchBestInterestRateV1(query: Parameters<typeof mapBestInterestRateV1ApiParams>[0]) {
    return this.ask('fetchBestInterestRateV1 Failure', () =>
      this.get<{packages?: {interestRate?: number | string}[]}>('/v1/my/packages', mapBestInterestRateV1ApiParams(query)),
    )
  }

  fetchBestInterestRateV2(query: Parameters<typeof mapBestInterestRateV2ApiParams>[0]) {
    return this.ask('fetchBestInterestRateV2 Failure', () =>
      this.get<{data?: {interestRates?: {year1?: {interestRate?: number | string}}[]}[]}>(
        '/v2/sg/packages',
        mapBestInterestRateV2ApiParams(query),
      ),
    )
  }

  /** No report tells what somebody earns. */
  fetchCheckAffordabilityData(question: BudgetQuestion) {
    // Goes through `attempt` itself, with an empty object where the two above name their failure.
    return attempt({}, async () => {
      const {data, status} = await this.networkService.post<{totalMaxLoanSize: number}>({
        baseApi: this.urlService.bffUrl,
        path: '/v1/pre/qualification/results',
        data: question,
        options: {headers: this.createClientHeaders(), param: {region: buildConfig.COUNTRY}},
      })
      return {data: record(data), status}
    })
  }
}
