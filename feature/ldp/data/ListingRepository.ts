import {defer, finalize, firstValueFrom, from, type Observable, of, repeat, switchMap, take} from 'rxjs'
import {AccountRepository} from '@/core/account/AccountRepository'
import {ListingPromptApi} from '@/core/api/listing-feedback/ListingPromptApi'
import {ListingsApi} from '@/core/api/marketplace-bff/ListingsApi'
import {orUnknown} from '@/core/async/orUnknown'
import {BuildProfile, buildProfileId} from '@/core/config/BuildProfile'
import {inject, injectable} from '@/core/container/injectable'
import {entryOf, type ListingAnswer} from '@/core/listing/ListingAnswer'
import {ListingTypeCode} from '@/core/market-data/codes'
import {ListingDao} from '@/core/storage/in-memory/daos/ListingDao'
import {PoiDao} from '@/core/storage/in-memory/daos/PoiDao'
import type {ListingEntity} from '@/core/storage/in-memory/tables/ListingEntity'
import {LocaleRecord} from '@/core/storage/key-value/LocaleRecord'
import {FintechPackagesRepository} from '../finance/FintechPackagesRepository'
import {assignListingDataToRecord, type ListingData} from './assignListingDataToRecord'
import {getPriceFromListing} from './fieldMappers'

/** Listings that are kept when their pages are closed, so that opening them again needs no request. */
const KEPT = 20

/** Fetches a listing and keeps it as a row, which its page follows. One for the whole app, as its running fetches are shared. */
@injectable('Singleton')
export class ListingRepository {
  private readonly running = new Map<string, Promise<void>>()
  /** How many pages show a listing. */
  private readonly pages = new Map<string, number>()
  /** Listings without a page, the one that was left first in front. */
  private readonly left = new Set<string>()

  constructor(
    @inject(ListingDao) private readonly dao: ListingDao,
    @inject(PoiDao) private readonly places: PoiDao,
    @inject(ListingsApi) private readonly listingsApi: ListingsApi,
    @inject(ListingPromptApi) private readonly promptApi: ListingPromptApi,
    @inject(FintechPackagesRepository) private readonly packages: FintechPackagesRepository,
    @inject(AccountRepository) private readonly account: AccountRepository,
    @inject(LocaleRecord) private readonly locale: LocaleRecord,
    @inject(buildProfileId) private readonly buildProfile: BuildProfile,
  ) {}

  /** The row, fetched first where there is none. One that is stored comes at once. */
  observeListing(listingId: string): Observable<ListingEntity> {
    const row = this.dao.observeListingIdCount(listingId).pipe(
      take(1),
      switchMap(count => (count ? of(undefined) : from(this.refreshListing(listingId)))),
      switchMap(() => this.observeListingEntity(listingId)),
      // A row ends only when the database is emptied.
      repeat(),
    )
    return defer(() => {
      this.pages.set(listingId, (this.pages.get(listingId) ?? 0) + 1)
      this.left.delete(listingId)
      return row.pipe(finalize(() => this.leave(listingId)))
    })
  }

  private leave(listingId: string) {
    const others = this.pages.get(listingId)! - 1
    this.pages.set(listingId, others)
    if (others) return
    this.pages.delete(listingId)
    const [longest] = this.left.add(listingId)
    if (this.left.size <= KEPT) return
    this.left.delete(longest)
    void this.dao.deleteListing(longest)
    void this.places.deletePlacesAround(longest)
  }

  observeListingEntity(listingId: string): Observable<ListingEntity> {
    return this.dao.observeListing(listingId)
  }

  /** Whoever asks while a fetch of the listing runs waits for that one. */
  refreshListing(listingId: string): Promise<void> {
    const running = this.running.get(listingId) ?? this.store(listingId).finally(() => this.running.delete(listingId))
    this.running.set(listingId, running)
    return running
  }

  private async store(listingId: string) {
    // The page draws first what it has.
    await new Promise(resolve => setTimeout(resolve))
    const data = await this.fetchListing(listingId)
    // Stored under the id that was asked for, whatever the answer calls itself: it would not be found again otherwise.
    await this.dao.upsertListing(listingId, row => assignListingDataToRecord(row, data))
  }

  private async fetchListing(listingId: string): Promise<ListingData> {
    const {buildProfile} = this
    const hasPrompts = buildProfile === BuildProfile.Singapore || buildProfile === BuildProfile.Malaysia
    const [listing, prompts] = await Promise.all([
      this.fetchAnswer(listingId),
      hasPrompts ? orUnknown(this.promptApi.getListingPrompts(listingId)) : undefined,
    ])
    const interestRate = await orUnknown(this.bestRateFor(listing))
    return {listing, interestRate, prompts, buildProfile, language: this.locale.get()}
  }

  private async fetchAnswer(listingId: string): Promise<ListingAnswer> {
    const user = await orUnknown(firstValueFrom(this.account.observeCurrentUser()))
    return (await this.listingsApi.get(listingId, user?.userId ?? 0)).data
  }

  private async bestRateFor({listingType, project, price}: ListingAnswer) {
    // The page waits for the answer, and nobody borrows to rent.
    if (listingType?.code === ListingTypeCode.Rent) return undefined
    const projectTypeData = entryOf(project)
    return this.packages.getBestRate({
      projectTypeData,
      propertyPrice: getPriceFromListing(price?.min) || undefined,
      isCommercial: projectTypeData?.categoryType?.code === 'C',
    })
  }
}
