/*
 * Finds places of one kind around a point, within a radius set by the build's market. The answer
 * passes through `checked`, which throws on a refusal but accepts an answer without a status.
 */
import {type BuildProfile, buildProfileId, marketOf} from '@/core/config/BuildProfile'
import {inject, injectable} from '@/core/container/injectable'
import {HttpClient} from '@/core/network/HttpClient'
import {NEARBY_METRES} from '@/core/places/poiCategories'
import {LocaleRecord} from '@/core/storage/key-value/LocaleRecord'
import {gmapsApiClientId} from './mapsService'
import {checked, type PlacesNearbyAnswer} from './placeAnswers'

@injectable('Transient')
export class PlacesNearbyApi {
  constructor(
    @inject(gmapsApiClientId) private readonly client: HttpClient,
    @inject(buildProfileId) private readonly buildProfile: BuildProfile,
    @inject(LocaleRecord) private readonly locale: LocaleRecord,
  ) {}

  /** The location is a latitude and longitude joined by a comma, the type one kind of place. */
  getPlacesNearby({location, type}: {location: string; type: string}) {
    const radius = NEARBY_METRES[marketOf(this.buildProfile)]
    // The locale is read at each call and not kept from the constructor, so a changed language
    // counts from the next request.
    const searchParams = {language: this.locale.get(), location, type, radius}
    return this.client.get('placesNearby', {searchParams}).json<PlacesNearbyAnswer>().then(checked)
  }
}
