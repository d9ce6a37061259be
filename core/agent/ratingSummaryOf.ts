import type {AgentRatingEntity} from '@/core/storage/in-memory/tables/AgentRatingEntity'

/** A rating in the form in which the service tells it, and the page of reviews takes it. */
export const ratingSummaryOf = (rating: AgentRatingEntity) => ({
  averageRating: rating.averageRating,
  totalRating: rating.totalRating,
  ratingSplit: rating.ratingSplit,
  featureListing: {
    'Service Quality': rating.serviceQuality,
    'Knowledge and Expertise': rating.knowledgeExpertise,
    'Marketing and Negotiation Skills': rating.marketingNegotiationSkills,
    Reliability: rating.reliability,
  },
})
