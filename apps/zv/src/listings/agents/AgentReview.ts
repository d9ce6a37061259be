/** What somebody says of an agent, where everybody may read it. */
export interface AgentReview {
  id: string
  customerName: string
  overallRating: number
  comment: string
  /** As people read it. */
  receivedOn: string
  agentPhotoUrl?: string
  replies: {id: string; username: string; reply: string; repliedOn: string}[]
  /** The site that it comes from, if not from us. */
  source?: {name: string; url: string}
}
