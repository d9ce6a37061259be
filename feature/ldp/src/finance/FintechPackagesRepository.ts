import {concatMap, first, type Observable, switchMap} from 'rxjs'
import {FintechApi} from '@/core/api/fintech/FintechApi'
import {BuildProfile, buildProfileId} from '@/core/config/BuildProfile'
import {inject, injectable} from '@/core/container/injectable'
import {ListingDao} from '@/core/storage/app/daos/ListingDao'
import type {ListingEntity} from '@/core/storage/app/tables/ListingEntity'
import {type Financed, getFintechPackagesParams} from './getFintechPackagesParams'
import {mortgageConfigs} from './mortgageConfig'

/** The best interest rates that banks offer. */
@injectable()
export class FintechPackagesRepository {
  constructor(
    @inject(ListingDao) private readonly listingDao: ListingDao,
    @inject(FintechApi) private readonly fintechApi: FintechApi,
    @inject(buildProfileId) private readonly buildProfile: BuildProfile,
  ) {}

  /** The rate in per cent a year; undefined when no bank offers a loan. */
  async getBestRate(financed: Financed): Promise<number | undefined> {
    const query = getFintechPackagesParams({...financed, mortgageConfig: mortgageConfigs[this.buildProfile]})
    const {propertyStatus, loanAmount} = query
    if (this.buildProfile !== BuildProfile.Singapore) {
      const {packages} = await this.fintechApi.getV1Packages({propertyStatus, minLoanAmount: loanAmount})
      return packages[0]?.interestRate || undefined
    }
    const {data} = await this.fintechApi.getPackages(query)
    return Number(data[0]?.interestRates?.[0]?.year1?.interestRate) || undefined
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
    if (isCommercial || this.buildProfile === BuildProfile.Thailand) return
    const rate = (await this.getBestRate({projectTypeData: projectMetaDataByType, propertyPrice, isCommercial})) ?? 0
    if (rate !== listing.interestRate) await this.listingDao.insertInterestRate(listing, rate)
  }
}
