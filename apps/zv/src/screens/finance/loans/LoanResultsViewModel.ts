import {makeAutoObservable, observableRef} from 'mobx'
import {Load} from '@/core/loading/Load'
import {type Enquirer, nobody} from '../enquirer/enquirer'
import type {Bank, LoanPackage} from './LoanPackage'
import type {LoanResultsRepository, TopPackages} from './LoanResultsRepository'
import type {LoanSearch} from './loanSearch'

/** The loans that banks offer for a search, and the one that is looked at. */
export class LoanResultsViewModel {
  readonly banks: Load<unknown, Awaited<ReturnType<LoanResultsRepository['fetchBanks']>>>
  readonly packages: Load<LoanSearch, Awaited<ReturnType<LoanResultsRepository['fetchTopPackages']>>>
  selectedFeatureType: keyof TopPackages = 'lowest_interest'
  selectedPackage: LoanPackage | undefined = undefined
  /** As last typed into the enquiry. */
  enquirer: Enquirer = nobody

  constructor(repository: Pick<LoanResultsRepository, 'fetchBanks' | 'fetchTopPackages'>) {
    this.banks = new Load(() => repository.fetchBanks())
    this.packages = new Load((search: LoanSearch, control) => repository.fetchTopPackages(search, control))
    makeAutoObservable(this, {banks: false, packages: false, selectedPackage: observableRef})
  }

  get knownBanks(): Bank[] {
    return this.banks.result.status === 'success' ? this.banks.result.data : []
  }

  selectFeatureType(type: keyof TopPackages) {
    this.selectedFeatureType = type
  }

  selectPackage(selected: LoanPackage) {
    this.selectedPackage = selected
  }

  keepEnquirer(enquirer: Enquirer) {
    this.enquirer = enquirer
  }

  logoOf({bank}: LoanPackage) {
    return this.knownBanks.find(({name}) => name === bank)?.bankLogo
  }

  reset() {
    this.enquirer = nobody
    this.selectedPackage = undefined
  }
}
