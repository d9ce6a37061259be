import type {AppStore} from '@zv/base/store/AppStore'

/** Searches give up sooner, but a slow line is no maintenance. */
const PATIENCE_MS = 30_000

export async function listingsServiceAnswers(store: AppStore): Promise<boolean> {
  const {listingsRepository} = (await import('@zv/listings/listingMembers')).listingMembers.of(store)
  const requestOptions = {timeout: PATIENCE_MS}
  return (await listingsRepository.fetchListings({pageNumber: 1, searchCriteriaParam: null, limit: 1, requestOptions})).isSuccessful
}
