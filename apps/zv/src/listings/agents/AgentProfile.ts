import type {Coordinate} from '@/platform/map'
import type {Agent} from './Agent'

export type AgentMarket = 'residential' | 'commercial'
export type Intent = 'sale' | 'rent'
export type Counts = Record<Intent, number>

export interface AgentPlace extends Counts {
  code: string
  name: string
}

export interface AgentRegion extends AgentPlace {
  areas: AgentPlace[]
}

export const socialLinks = ['website', 'facebook', 'instagram', 'linkedin', 'youtube'] as const
export type SocialLink = (typeof socialLinks)[number]

/** All that is known of an agent. */
export interface AgentProfile extends Agent {
  /** Of the agent themselves: some have a licence and a registration. */
  licences: string[]
  /** They let people see more than their name and what others say of them. */
  showProfile: boolean
  description?: string
  /** With us, rounded. */
  years: number
  services: string[]
  links: Partial<Record<SocialLink, string>>
  personalVideo?: string
  /** Names the drawing behind their picture. */
  headerImage?: string
  email?: string
  homes: Record<AgentMarket, Counts>
  /** Where those homes stand. */
  points: Coordinate[]
  regions: AgentRegion[]
}
