import {Result} from '@/core/older/network/OlderResult'
import {ListingHideRepository} from '../ListingHideRepository'

/** For tests: the store of hidden homes over a service that does as it is told. */
export function hiddenListingsOver(hidden: {id: number}[] = []) {
  const done = async (): Promise<Result> => new Result(true, {isSuccess: true}, 200)
  const service = {
    fetchHiddenListings: jest.fn(async (): Promise<Result<{id: number}[]>> => new Result(true, hidden, 200)),
    updateHiddenListings: jest.fn(done),
    restoreHiddenListings: jest.fn(done),
    updateWithReason: jest.fn(done),
  }
  const listingRepository = {checkActiveListingsWithIds: async (idList: (number | string)[]) => new Result(true, {idList}, 200) as Result}
  const authModel = {isLoggedIn: true, umstIds: 'u1'}
  return {service, repository: new ListingHideRepository({authModel, remoteRepository: service, listingRepository})}
}
