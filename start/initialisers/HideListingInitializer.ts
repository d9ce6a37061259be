/*
 * Connects the older layer to the hidden listings of the user who is signed in. One stream
 * publishes their ids and changes with the user, while three subjects take requests and answer
 * through settle with the repository's promise.
 */
import {distinctUntilChanged, of, switchMap} from 'rxjs'
import {
  hiddenListings,
  portHiddenListingsSubject,
  portHideListingMarkSubject,
  portHideListingReasonSubject,
} from '@/core/change-streams/changeStreams'
import {inject, injectable} from '@/core/container/injectable'
import {SignedOutError} from '@/core/network/errors'
import {ListingHideDao} from '@/core/storage/in-memory/daos/ListingHideDao'
import {CurrentUserIdRecord} from '@/core/storage/key-value/CurrentUserIdRecord'
import {HideListingRepository} from '@/feature/listing-actions/hide/HideListingRepository'
import {AppInitializer} from './AppInitializer'

@injectable()
export class HideListingInitializer extends AppInitializer {
  constructor(
    @inject(CurrentUserIdRecord) private readonly currentUserId: CurrentUserIdRecord,
    @inject(HideListingRepository) private readonly repository: HideListingRepository,
    @inject(ListingHideDao) private readonly dao: ListingHideDao,
  ) {
    super()
  }

  async execute() {
    const {repository} = this
    this.currentUserId
      .observe()
      .pipe(
        distinctUntilChanged(),
        switchMap(userId => {
          // Comes before the next user's ids are observed, so that the repository doesn't answer
          // with those of the user before. switchMap has let go of the former stream by then, and
          // nobody signed in means an empty set.
          repository.forget()
          return userId ? this.dao.observeListingIds(userId) : of(new Set<number>())
        }),
      )
      .subscribe(hiddenListings)

    portHiddenListingsSubject.subscribe(({settle}) => settle(this.asUser(umstId => repository.fetchHiddenListings(umstId))))
    portHideListingMarkSubject.subscribe(({listingIds, isHidden, settle}) =>
      settle(this.asUser(umstId => repository.turn(listingIds, umstId, isHidden))),
    )
    portHideListingReasonSubject.subscribe(({listingId, reasons, freeText, settle}) =>
      settle(this.asUser(umstId => repository.updateReasons(String(listingId), umstId, reasons, freeText))),
    )
  }

  private async asUser<Answer>(ask: (umstId: string) => Promise<Answer>): Promise<Answer> {
    const umstId = this.currentUserId.get()
    // Thrown inside an async method, it becomes a rejected promise: the one who asked gets it
    // through settle, and the subscription lives on for the next request.
    if (!umstId) throw new SignedOutError()
    return ask(umstId)
  }
}
