import {concatMap, first, type Observable, switchMap} from 'rxjs'
import {FintechApi} from '@/core/api/fintech/FintechApi'
import {BuildProfile, buildProfileId} from '@/core/config/BuildProfile'
import {inject, injectable} from '@/core/container/injectable'
import {BuildingStatus} from '@/core/finance/loanTerms'
import {mortgageConfigs} from '@/core/finance/mortgageConfig'
import {ListingDao} from '@/core/storage/in-memory/daos/ListingDao'
import type {ListingEntity} from '@/core/storage/in-memory/tables/ListingEntity'
import {asNumber, isPositiveNumber} from '@/core/text/numbers'
import {type Financed, getFintechPackagesParams} from './getFintechPackagesParams'
import {hasBestRate} from './mortgage'

/** The best interest rates that banks offer. */
@injectable()
export class FintechPackagesRepository {
  constructor(
    @inject(ListingDao) private readonly listingDao: ListingDao,
    @inject(FintechApi) private readonly fintechApi: FintechApi,
    @inject(buildProfileId) private readonly buildProfile: BuildProfile,
  ) {}

  /** The rate in per cent a year; undefined when no bank offers a loan, or nobody looks for one. */
  async getBestRate(financed: Financed): Promise<number | undefined> {
    const mortgageConfig = mortgageConfigs[this.buildProfile]
    if (!hasBestRate({...financed, mortgageConfig})) return undefined
    const query = getFintechPackagesParams({...financed, mortgageConfig})
    const {propertyStatus, loanAmount} = query
    if (this.buildProfile !== BuildProfile.Singapore) {
      const {packages} = await this.fintechApi.getV1Packages({propertyStatus, minLoanAmount: loanAmount})
      return rateOf(packages[0]?.interestRate)
    }
    // Singapore's banks have a word of their own for what is being built.
    const isNew = propertyStatus === BuildingStatus.UnderConstruction
    const {data} = await this.fintechApi.getPackages({
      ...query,
      propertyStatus: isNew ? BuildingStatus.BuildingUnderConstruction : propertyStatus,
    })
    return rateOf(data[0]?.interestRates?.[0]?.year1?.interestRate)
  }

  /** A stored listing with the rate of today, and its changes from then on. */
  observeFintechPackages(listingId: string): Observable<ListingEntity> {
    const listings = this.listingDao.observeListing(listingId)
    return listings.pipe(
      first(),
      concatMap(listing => this.renewRate(listing)),
      switchMap(() => listings),
    )
  }

  private async renewRate(listing: ListingEntity) {
    const {projectMetaDataByType, propertyPrice, isCommercial} = listing
    const rate = await this.getBestRate({projectTypeData: projectMetaDataByType, propertyPrice, isCommercial})
    // An answer without a loan says nothing about the rate that was found before.
    if (rate && rate !== listing.interestRate) await this.listingDao.insertInterestRate(listing, rate)
  }
}

function rateOf(told: unknown) {
  const rate = asNumber(told)
  return isPositiveNumber(rate) ? rate : undefined
}
