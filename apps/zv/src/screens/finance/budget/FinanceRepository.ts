/*
 * Holds the user's finance details and the best interest rate as observable state, and asks banks
 * through the remote source. Details flow one way round: `setFinancialDetails` sends them to the
 * shared form, and they arrive here through the `financeDetails` subscription. A rate request
 * picks the service by country, and on success its first package goes through `keepRate`.
 * Affordability answers are returned without being kept.
 */
import {makeAutoObservable, observableRef, runInAction} from 'mobx'
import {financeDetails, type FinanceDetails, portFinanceDetailsSyncSubject} from '@/core/change-streams/changeStreams'
import {BuildingStatus, PropertyType} from '@/core/finance/loanTerms'
import {asNumber} from '@/core/text/numbers'
import {buildConfig} from '@/platform/build-config'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import type {FinanceRemoteRepository} from './FinanceRemoteRepository'

type RemoteDataSource = Pick<FinanceRemoteRepository, 'fetchBestInterestRateV1' | 'fetchBestInterestRateV2' | 'fetchCheckAffordabilityData'>

/** What the user has told of their finances, as the shared form keeps it, and what banks say to that. */
export class FinanceRepository {
  /**
   * Begins with what the form holds already; the subscription in the constructor brings each
   * change.
   */
  financialDetails = financeDetails.value
  /** In per cent a year, as last heard. */
  bestInterestRate: number | undefined = undefined

  constructor(private readonly remoteDataSource: RemoteDataSource) {
    // The details are replaced as a whole, so only the reference is observed: changing a field in
    // place would tell no observer. The remote source is no state and stays out.
    makeAutoObservable<this, 'remoteDataSource'>(this, {financialDetails: observableRef, remoteDataSource: false})
    financeDetails.subscribe(details => runInAction(() => (this.financialDetails = details)))
  }

  /** Changes the shared form. */
  setFinancialDetails(details: FinanceDetails) {
    // `financialDetails` isn't set here. It changes once `financeDetails` emits.
    portFinanceDetailsSyncSubject.next(details)
  }

  async fetchBestInterestRate({listing, loanAmount}: {listing: Pick<ListingRecord, 'isNewLaunch' | 'isHdb'>; loanAmount: number}) {
    const {isNewLaunch, isHdb} = listing
    if (buildConfig.COUNTRY === 'my') {
      const propertyStatus = isNewLaunch ? BuildingStatus.UnderConstruction : BuildingStatus.Complete
      const result = await this.remoteDataSource.fetchBestInterestRateV1({propertyStatus, minLoanAmount: loanAmount})
      // After an `await` the code is no longer inside a MobX action, so the rate is set through
      // `keepRate`, which is one. A failed request skips this, and the last rate stays.
      if (result.isSuccessful) this.keepRate(result.data?.packages?.[0]?.interestRate)
      return result
    }
    const result = await this.remoteDataSource.fetchBestInterestRateV2({
      propertyStatus: isNewLaunch ? BuildingStatus.BuildingUnderConstruction : BuildingStatus.Complete,
      propertyType: isHdb ? PropertyType.Hdb : PropertyType.Private,
      loanAmount,
    })
    if (result.isSuccessful) this.keepRate(result.data?.data?.[0]?.interestRates?.[0]?.year1?.interestRate)
    return result
  }

  /** How much banks lend to the user for a home at that price. */
  fetchCheckAffordabilityData({propertyPrice, propertyType}: {propertyPrice: number; propertyType: PropertyType}) {
    // Needs the details to be there: with null this line throws, before anything is asked.
    const {yearOfBirth, monthlyIncome, monthlyExpenses, cash} = this.financialDetails!
    return this.remoteDataSource.fetchCheckAffordabilityData({
      dob: `${yearOfBirth}-01-01`,
      fixedMonthlyIncome: monthlyIncome,
      totalOtherLoanEmi: monthlyExpenses,
      downpaymentCash: cash,
      propertyPrice,
      propertyType,
    })
  }

  private keepRate(told: unknown) {
    // A rate may come as a number or a string: '2.6' becomes 2.6. A missing rate or 0 becomes
    // undefined, so observers never get 0 as a rate.
    this.bestInterestRate = asNumber(told) || undefined
  }
}
