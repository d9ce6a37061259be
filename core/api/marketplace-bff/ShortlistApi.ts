import {inject, injectable} from '@/core/container/injectable'
import {HttpClient} from '@/core/network/HttpClient'
import {type BuildProfile, buildProfileId} from '@/core/config/BuildProfile'
import {marketplaceBffApiClientId} from './marketplaceBffService'

const markets = {
  sg: {country: 'sg', brand: 'zv'},
  my: {country: 'my', brand: 'zv'},
  th: {country: 'th', brand: 'zv'},
  kvt: {country: 'my', brand: 'kvt'},
} as const satisfies Record<BuildProfile, unknown>

const path = 'bff/listing-service/shortlist'

@injectable('Singleton')
export class ShortlistApi {
  private readonly market: (typeof markets)[BuildProfile]

  constructor(
    @inject(marketplaceBffApiClientId) private readonly client: HttpClient,
    @inject(buildProfileId) buildProfile: BuildProfile,
  ) {
    this.market = markets[buildProfile]
  }

  lists() {
    const searchParams = {limit: 200, ...this.market}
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
