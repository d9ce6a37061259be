import {type BuildProfile, brandOf, buildProfileId, marketOf} from '@/core/config/BuildProfile'
import {inject, injectable} from '@/core/container/injectable'
import {HttpClient} from '@/core/network/HttpClient'
import {marketplaceBffApiClientId} from './marketplaceBffService'
import {MOST_LISTED} from './shortlistLimit'

const path = 'bff/listing-service/shortlist'

@injectable('Singleton')
export class ShortlistApi {
  private readonly market: {country: string; brand: string}

  constructor(
    @inject(marketplaceBffApiClientId) private readonly client: HttpClient,
    @inject(buildProfileId) buildProfile: BuildProfile,
  ) {
    this.market = {country: marketOf(buildProfile), brand: brandOf(buildProfile)}
  }

  lists() {
    const searchParams = {limit: MOST_LISTED, ...this.market}
    return this.client.get(path, {searchParams}).json<{data: {shortlists: Array<{id: number | string; listingId: number | string}>}}>()
  }

  save(listingId: string | number) {
    return this.client
      .post(path, {searchParams: this.market, json: {listingIds: [listingId]}})
      .json<{data: {ids: Array<number | string>}}>()
  }

  /** The answer may be empty, so its body is left unread. */
  delete(listingId: string | number) {
    return this.client.delete(path, {searchParams: this.market, json: {listingIds: [listingId]}})
  }
}
