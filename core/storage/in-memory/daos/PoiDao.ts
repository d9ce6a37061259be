import type {Observable} from 'rxjs'
import {inject, injectable} from '@/core/container/injectable'
import type {Builder} from '../../records/StoredRecord'
import {NonPersistentDatabase} from '../NonPersistentDatabase'
import {PoiEntity} from '../tables/PoiEntity'

@injectable('Singleton')
export class PoiDao {
  constructor(@inject(NonPersistentDatabase) private readonly database: NonPersistentDatabase) {}

  private get places() {
    return this.database.table(PoiEntity)
  }

  /**
   * Stores places under the ids that the caller gives them, and gives their records in that order.
   * A record belongs to one listing: an id that doesn't name the listing takes the place away from the one that stored it before.
   */
  async upsert(places: readonly {poiId: string; builder: Builder<PoiEntity>}[]): Promise<PoiEntity[]> {
    const changes = await this.places.upsert(places.map(({poiId, builder}) => ({id: poiId, builder})))
    return changes.map(({record}) => record)
  }

  deletePlacesAround(listingId: string): Promise<void> {
    return this.places.write(async batch => batch((await this.places.fetch({listingId})).map(place => this.places.prepareDelete(place))))
  }

  observePoiListByCategory(listingId: string, category: string): Observable<PoiEntity[]> {
    return this.places.observe({listingId, category})
  }
}
