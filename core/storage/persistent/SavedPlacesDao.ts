import {inject, injectable} from '@/core/container/injectable'
import type {Observable} from 'rxjs'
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

  /** Fails when there is no such saved place, as does `delete`. */
  update(recordId: string, builder: Builder<SavedPlacesEntity>): Promise<SavedPlacesEntity> {
    return this.places.write(async batch => {
      const record = await this.find(recordId)
      await batch([this.places.prepareUpdate(record, builder)])
      return record
    })
  }

  delete(recordId: string): Promise<void> {
    return this.places.write(async batch => batch([this.places.prepareDelete(await this.find(recordId))]))
  }

  private async find(recordId: string): Promise<SavedPlacesEntity> {
    const [saved] = await this.places.fetch({recordId})
    if (!saved) throw new Error(`There is no saved place "${recordId}"`)
    return saved
  }
}
