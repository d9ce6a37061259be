/*
 * Looks up loan packages, through one path for `my` and another for `sg`. Their answers differ:
 * the first gives the rate as a number, the second as text under optional fields.
 */
import {inject, injectable} from '@/core/container/injectable'
import {LoanType} from '@/core/finance/loanTerms'
import {HttpClient} from '@/core/network/HttpClient'
import {fintechApiClientId} from './fintechService'

/** Both calls ask for the one package with the best rate. */
@injectable('Transient')
export class FintechApi {
  constructor(@inject(fintechApiClientId) private readonly client: HttpClient) {}

  getV1Packages(params: {propertyStatus: string; minLoanAmount: number}) {
    // Ascending order puts the lowest rate first, and the limit of 1 keeps just that package.
    const searchParams = {...params, sortOrder: 'ASC', sortKey: 'interestRate', offset: 0, limit: 1}
    return this.client.get('v1/my/packages', {searchParams}).json<{packages: Array<{interestRate: number}>}>()
  }

  getPackages(params: {propertyStatus: string; propertyType: string; loanAmount: number}) {
    // The fixed fields come after the spread, so they win over the caller's.
    const searchParams = {...params, loanType: LoanType.NewPurchase, isDeviated: false, limit: 1}
    return this.client
      .get('v2/sg/packages', {searchParams})
      .json<{data: Array<{interestRates?: Array<{year1?: {interestRate?: string}}>}>}>()
  }
}
