import {defer, EMPTY, map, type Observable, startWith} from 'rxjs'
import {ListingsApi} from '@/core/api/marketplace-bff/ListingsApi'
import {type BuildProfile, buildProfileId} from '@/core/config/BuildProfile'
import {installationId} from '@/core/config/installationId'
import {inject, injectable} from '@/core/container/injectable'
import type {ShortListingAnswer} from '@/core/listing/readShortListing'
import {Loading, type Result, success} from '@/core/network/Result'
import {ObservableUseCase, type Report} from '@/core/use-case/ObservableUseCase'
import {pageParts} from '../state/pageParts'

export const RECOMMENDATIONS = 8

export interface RecommendationFilters {
  listingType?: string
  propertyType?: string
  bedrooms?: number
  price?: number
  floorArea?: number
}

/** Homes like the open one, where the app shows such. */
@injectable()
export class LoadRecommendationListingsUseCase extends ObservableUseCase<
  [listingId: string, filters: RecommendationFilters],
  Result<ShortListingAnswer[]>
> {
  constructor(
    @inject(ListingsApi) private readonly api: ListingsApi,
    @inject(buildProfileId) private readonly buildProfile: BuildProfile,
  ) {
    super()
  }

  execute(listingId: string, filters: RecommendationFilters): Observable<Result<ShortListingAnswer[]>> {
    if (!pageParts[this.buildProfile].hasSimilarHomes) return EMPTY
    const sender = {zvutId: installationId(), idType: 'ZVUTID', marketplace: 'zv', clientApp: 'ldp'}
    return defer(() => this.api.recommendations({...filters, ...sender, listingId, count: RECOMMENDATIONS})).pipe(
      map(({data}) => success(data)),
      startWith(Loading),
    )
  }

  onException(error: unknown, report: Report, id: string) {
    report(error, {id})
  }
}
