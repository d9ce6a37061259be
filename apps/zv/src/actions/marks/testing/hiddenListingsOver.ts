/*
 * Answers the requests to list, hide, restore and explain in tests from jest mocks. Three subjects
 * carry a settle callback; the listeners here settle it with a promise, and the shared
 * hiddenListings set follows along. One module-wide subscription holds the listeners, so a new
 * call replaces those of the call before.
 */
import {Subscription} from 'rxjs'
import {
  type HiddenListing,
  hiddenListings,
  portHiddenListingsSubject,
  portHideListingMarkSubject,
  portHideListingReasonSubject,
} from '@/core/change-streams/changeStreams'
import {Result} from '@/core/older/network/OlderResult'
import {ListingHideRepository} from '../ListingHideRepository'

let following = new Subscription()
afterEach(() => following.unsubscribe())

/** For tests: hidden homes as lists read them, over a modular layer whose service does as it is told. */
export function hiddenListingsOver(hidden: HiddenListing[] = []) {
  // Without this, a second call within one test would leave two listeners settling the same
  // request.
  following.unsubscribe()
  hiddenListings.next(new Set())
  const service = {
    list: jest.fn(async () => hidden),
    hide: jest.fn(async (_ids: readonly number[]) => true),
    restore: jest.fn(async (_ids: readonly number[]) => true),
    explain: jest.fn(async (_reason: {listingId: number; reasons: string[]; freeText: string}) => true),
  }
  const show = (ids: readonly number[], isHidden: boolean) => {
    const others = [...hiddenListings.value].filter(id => !ids.includes(id))
    hiddenListings.next(new Set(isHidden ? [...others, ...ids] : others))
  }
  async function list() {
    const listed = await service.list()
    hiddenListings.next(new Set(listed.map(({id}) => id)))
    return listed
  }
  async function turn(ids: readonly number[], isHidden: boolean) {
    show(ids, isHidden)
    const answer = isHidden ? service.hide(ids) : service.restore(ids)
    // An answer of false and a rejection both turn the marks back: hiding 7 with a failing mock
    // adds 7, then drops it. The caller still gets the service's own promise, rejection included.
    if (!(await answer.catch(() => false))) show(ids, !isHidden)
    return answer
  }
  following = portHiddenListingsSubject.subscribe(({settle}) => settle(list()))
  following.add(portHideListingMarkSubject.subscribe(({listingIds, isHidden, settle}) => settle(turn(listingIds, isHidden))))
  following.add(portHideListingReasonSubject.subscribe(({settle, ...reason}) => settle(service.explain(reason))))

  const listingRepository = {checkActiveListingsWithIds: async (idList: (number | string)[]) => new Result(true, {idList}, 200) as Result}
  const authModel = {isLoggedIn: true, umstIds: 'u1'}
  return {service, repository: new ListingHideRepository({authModel, listingRepository})}
}
