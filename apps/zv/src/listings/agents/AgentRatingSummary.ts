export const ratingFactors = ['Service Quality', 'Knowledge and Expertise', 'Marketing and Negotiation Skills', 'Reliability'] as const
export type RatingFactor = (typeof ratingFactors)[number]

/** How people judge an agent, from 0 to 5. */
export interface AgentRatingSummary {
  averageRating?: number
  totalRating?: number
  /** How often each number of stars was given. */
  ratingSplit?: {[stars: string]: number | undefined}
  featureListing?: {[Factor in RatingFactor]?: number}
}
