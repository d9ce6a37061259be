import type {Observable} from 'rxjs'
import type {SavedPlace} from '@/core/change-streams/changeStreams'
import {inject, injectable} from '@/core/container/injectable'
import type {Builder} from '../records/StoredRecord'
import {PersistentDatabase} from './PersistentDatabase'
import {SavedPlacesEntity} from './SavedPlacesEntity'

@injectable('Singleton')
export class SavedPlacesDao {
  constructor(@inject(PersistentDatabase) private readonly database: PersistentDatabase) {}

  private get places() {
    return this.database.table(SavedPlacesEntity)
  }

  /** All of them: now, and after every change, also of a single place. */
  observeSavedPlacesList(): Observable<SavedPlacesEntity[]> {
    return this.places.observeAll()
  }

  /** A place that is saved already stays as it is. */
  insert(placeId: string, builder: Builder<SavedPlacesEntity>): Promise<SavedPlacesEntity> {
    return this.places.write(async batch => {
      const [saved] = await this.places.fetch({placeId})
      if (saved) return saved
      const creation = this.places.prepareCreate(builder)
      await batch([creation])
      return creation.record
    })
  }

  /** Saves a place, once: instead of another one or, where it is saved already, as it is now. */
  save(place: SavedPlace, replacedId?: string): Promise<SavedPlacesEntity> {
    return this.places.write(async batch => {
      const isReplaced = ({recordId, placeId}: SavedPlacesEntity) => recordId === replacedId || placeId === place.placeId
      const [saved, ...copies] = (await this.places.fetch()).filter(isReplaced)
      const builder: Builder<SavedPlacesEntity> = draft => draft.assign({...place})
      const change = saved ? this.places.prepareUpdate(saved, builder) : this.places.prepareCreate(builder)
      await batch([change, ...copies.map(copy => this.places.prepareDelete(copy))])
      return change.record
    })
  }

  delete(recordId: string): Promise<void> {
    return this.places.write(async batch => {
      const saved = await this.places.fetch({recordId})
      await batch(saved.map(place => this.places.prepareDelete(place)))
    })
  }
}
