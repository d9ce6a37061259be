import {record} from '@/core/older/network/attempt'
import {unknownError} from '@/core/older/network/errorRecords'
import {readEach} from '@/core/report/readEach'
import type {Enquirer} from '../enquirer/enquirer'
import {FinanceServiceRepository} from '../FinanceServiceRepository'
import type {LoanEnquiry} from './loanEnquiry'
import {type Bank, type LoanPackage, yearsOf} from './LoanPackage'
import {type LoanSearch, mapTopPackagesApiParams} from './loanSearch'

export interface TopPackages {
  lowest_interest: LoanPackage[]
  top_selling: LoanPackage[]
}

/** The service sends more of these than people compare. */
const MAX_PACKAGE_COUNT = 3

/** Home loans of Singapore's banks. The finance team knows its failures by the model that asks. */
export class LoanResultsRepository extends FinanceServiceRepository {
  fetchBanks() {
    return this.ask('fetchBanks Failure in LoanResultsViewModel', async () => {
      const {data, status} = await this.get<Bank[]>('/v1/sg/banks')
      return {data: listOf(data), status}
    })
  }

  fetchTopPackages(search: LoanSearch, abortController?: AbortController) {
    return this.ask<TopPackages>('fetchTopPackages Failure in LoanResultsViewModel', async () => {
      const {data, status} = await this.get<{lowestInterestTopThreePackages: LoanPackage[]; topSellingPackages: LoanPackage[]}>(
        '/v2/sg/packages/top',
        mapTopPackagesApiParams(search),
        abortController,
      )
      const {lowestInterestTopThreePackages: lowest, topSellingPackages: popular} = record(data)
      return {data: {lowest_interest: packagesOf(lowest), top_selling: packagesOf(popular).slice(0, MAX_PACKAGE_COUNT)}, status}
    })
  }

  sendEnquiry({name, email, phone, marketingConsent}: Enquirer, sourceConversion: string, enquiryData: LoanEnquiry) {
    return this.sendLead('sendEnquiry Failure in LoanResultsViewModel', {
      email,
      marketingConsent,
      sourceConversion,
      firstName: name,
      phoneNo: phone,
      pdpaConsent: true,
      enquiryData,
      sourceType: 'Online',
      source: 'direct',
      medium: 'none',
      campaign: '(empty)',
    })
  }
}

/** No list is a failure, not "no loans". */
function listOf<Item>(list: Item[]): Item[] {
  if (!Array.isArray(list)) throw unknownError
  return list
}

/** One that tells no rates is left out, and the others are there. */
const packagesOf = (list: LoanPackage[]) => readEach(listOf(list), loan => yearsOf(loan) && loan)
