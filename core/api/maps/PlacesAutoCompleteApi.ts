/*
 * Turns typed text into place suggestions within the build's market. `checked` rejects a refusal,
 * so callers don't mistake it for an empty list.
 */
import {type BuildProfile, buildProfileId, marketOf} from '@/core/config/BuildProfile'
import {inject, injectable} from '@/core/container/injectable'
import {HttpClient} from '@/core/network/HttpClient'
import {gmapsApiClientId} from './mapsService'
import {checked, type PlacesAutoCompleteAnswer} from './placeAnswers'

@injectable('Transient')
export class PlacesAutoCompleteApi {
  constructor(
    @inject(gmapsApiClientId) private readonly client: HttpClient,
    @inject(buildProfileId) private readonly buildProfile: BuildProfile,
  ) {}

  /** Suggests places of the market. */
  getPlacesAutoComplete(input: string) {
    // The market is written in capitals: `kvt` belongs to `my` and sends `country:MY`.
    const searchParams = {input, components: `country:${marketOf(this.buildProfile).toUpperCase()}`}
    return this.client.get('v2/placesAutoComplete', {searchParams}).json<PlacesAutoCompleteAnswer>().then(checked)
  }
}
