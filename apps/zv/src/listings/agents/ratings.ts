import type {AgentRating} from '@/core/listing/ListingFacts'
import type {ListingRecord} from '../ListingRecord'
import type {ListingsRepository} from '../ListingsRepository'

export type RatingsService = Pick<ListingsRepository, 'getRatingsAndReviews'>

/** How people rate agents, by their ids. Lists do without while the service can't tell. */
export async function ratingsOf(service: RatingsService, agentIds: number[]): Promise<Partial<Record<string, AgentRating>>> {
  if (!agentIds.length) return {}
  const result = await service.getRatingsAndReviews(agentIds)
  return result.isSuccessful ? result.data.data : {}
}

export const agentIdsOf = (listings: readonly ListingRecord[]) => [...new Set(listings.flatMap(({agent}) => agent?.id ?? []))]

/** Adds to a home how its agent is rated. A new record is a row that is drawn again. */
export const ratedBy =
  (ratings: Awaited<ReturnType<typeof ratingsOf>>) =>
  (listing: ListingRecord): ListingRecord => {
    const rating = ratings[String(listing.agent?.id)]
    const isKnown = !rating || rating.averageRating === listing.agent?.rating?.averageRating
    return isKnown ? listing : {...listing, agent: {...listing.agent, rating}}
  }
