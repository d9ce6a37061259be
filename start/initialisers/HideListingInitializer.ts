import {attempt} from '@/core/async/attempt'
import {inject, injectable} from '@/core/container/injectable'
import {portRestoreHideListingSyncSubject} from '@/core/change-streams/changeStreams'
import {ListingHideDao} from '@/core/storage/in-memory/daos/ListingHideDao'
import {HideListingRepository} from '@/feature/listing-actions/hide/HideListingRepository'
import {AppInitializer} from './AppInitializer'

@injectable()
export class HideListingInitializer extends AppInitializer {
  constructor(
    @inject(HideListingRepository) private readonly repository: HideListingRepository,
    @inject(ListingHideDao) private readonly dao: ListingHideDao,
  ) {
    super()
  }

  async execute() {
    this.repository.observeChanges().subscribe()
    portRestoreHideListingSyncSubject.subscribe(({listingId, umstId}) => attempt(() => this.dao.restoreListingAction(listingId, umstId)))
  }
}
