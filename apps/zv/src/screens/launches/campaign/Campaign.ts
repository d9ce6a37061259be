/** What a developer's campaign says above the new launches. */
export interface Campaign {
  title?: string
  headline?: string
  /** HTML. */
  description?: string
  imageUrl?: string
  /** Counts who has seen the picture. */
  impressionUrl?: string
}
