import {attempt} from '@/core/async/attempt'
import {
  backportShortlistSyncSubject,
  portShortlistCreateSubject,
  portShortlistDeleteSubject,
  portShortlistMarkSubject,
  shortlistedListings,
} from '@/core/change-streams/changeStreams'
import {inject, injectable} from '@/core/container/injectable'
import {reconnected} from '@/core/network/reconnected'
import {ShortlistDao} from '@/core/storage/in-memory/daos/ShortlistDao'
import {ShortlistsRepository} from '@/feature/listing-actions/shortlist/ShortlistsRepository'
import {SyncShortlistUseCase} from '@/feature/listing-actions/shortlist/SyncShortlistUseCase'
import {AppInitializer} from './AppInitializer'

@injectable()
export class ShortlistInitializer extends AppInitializer {
  constructor(
    @inject(SyncShortlistUseCase) private readonly syncShortlist: SyncShortlistUseCase,
    @inject(ShortlistsRepository) private readonly repository: ShortlistsRepository,
    @inject(ShortlistDao) private readonly dao: ShortlistDao,
  ) {
    super()
  }

  async execute() {
    this.repository.observeChanges().subscribe(() => backportShortlistSyncSubject.next())
    this.dao.observeListingIds().subscribe(shortlistedListings)
    portShortlistMarkSubject.subscribe(({listingId, isShortListed, settle}) =>
      attempt(() => this.repository.turn(listingId, isShortListed).then(settle, settle)),
    )
    reconnected.subscribe(() =>
      attempt(async () => {
        await this.repository.sendUnsent()
        // A list that was loaded before still has what was taken off without a connection.
        backportShortlistSyncSubject.next()
      }),
    )
    portShortlistCreateSubject.subscribe(seen =>
      attempt(async () => {
        await this.repository.sync(seen ?? [])
        // What was seen may be gone by now.
        backportShortlistSyncSubject.next()
      }),
    )
    portShortlistDeleteSubject.subscribe(shortlistIds => attempt(() => this.repository.forget(shortlistIds)))
    // It begins with no marks. Later, it would take away those that the first screen has brought.
    this.syncShortlist.invoke().subscribe(() => backportShortlistSyncSubject.next())
  }
}
