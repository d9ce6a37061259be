import {inject, injectable} from '@/core/container/injectable'
import {HttpClient} from '@/core/network/HttpClient'
import {type BuildProfile, buildProfileId} from '@/core/config/BuildProfile'
import type {PlacesAutoCompleteAnswer} from './answers'
import {gmapsApiClientId} from './mapsService'

@injectable('Transient')
export class PlacesAutoCompleteApi {
  constructor(
    @inject(gmapsApiClientId) private readonly client: HttpClient,
    @inject(buildProfileId) private readonly buildProfile: BuildProfile,
  ) {}

  /** Suggests places of the market. */
  getPlacesAutoComplete(input: string) {
    const country = this.buildProfile === 'kvt' ? 'MY' : this.buildProfile.toUpperCase()
    return this.client
      .get('v2/placesAutoComplete', {searchParams: {input, components: `country:${country}`}})
      .json<PlacesAutoCompleteAnswer>()
  }
}
