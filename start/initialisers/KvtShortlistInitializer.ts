import {attempt} from '@/core/async/attempt'
import {portKvtShortlistDeleteSubject, portShortlistCreateSubject} from '@/core/change-streams/changeStreams'
import {inject, injectable} from '@/core/container/injectable'
import {ShortlistDao} from '@/core/storage/in-memory/daos/ShortlistDao'
import {ShortlistsRepository} from '@/feature/listing-actions/shortlist/ShortlistsRepository'
import {AppInitializer} from './AppInitializer'

/** Kelmora's stars are its own service's. The one that both apps share hears of them once they are taken, and its refusal changes nothing. */
@injectable()
export class KvtShortlistInitializer extends AppInitializer {
  constructor(
    @inject(ShortlistsRepository) private readonly repository: ShortlistsRepository,
    @inject(ShortlistDao) private readonly dao: ShortlistDao,
  ) {
    super()
  }

  async execute() {
    portShortlistCreateSubject.subscribe(() => attempt(() => this.repository.takeOver()))
    portKvtShortlistDeleteSubject.subscribe(({listingId, settle}) => settle(attempt(() => this.remove(listingId))))
  }

  private async remove(listingId: string) {
    await this.repository.deleteListing(listingId)
    await this.dao.deleteByListingIds(listingId)
  }
}
