import {inject, injectable} from '@/core/container/injectable'
import {
  backportShortlistSyncSubject,
  portKvtShortlistDeleteSubject,
  portShortlistCreateSubject,
  portShortlistDeleteSubject,
} from '@/core/change-streams/changeStreams'
import {afterFirstScreen} from '@/core/first-screen/firstScreen'
import {ShortlistDao} from '@/core/storage/app/daos/ShortlistDao'
import {ShortlistsRepository} from '@/feature/listing-actions/src/ShortlistsRepository'
import {SyncShortlistUseCase} from '@/feature/listing-actions/src/SyncShortlistUseCase'
import {AppInitializer, attempt} from './AppInitializer'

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
    portShortlistCreateSubject.subscribe(() => attempt(() => this.repository.sync()))
    portShortlistDeleteSubject.subscribe(shortlistIds => attempt(() => this.repository.forget(shortlistIds)))
    portKvtShortlistDeleteSubject.subscribe(listingId =>
      attempt(async () => {
        await this.repository.deleteListing(listingId)
        await this.dao.deleteByListingIds(listingId)
      }),
    )
    void afterFirstScreen().then(() => this.syncShortlist.invoke().subscribe())
  }
}
