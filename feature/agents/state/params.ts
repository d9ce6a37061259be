import {atom} from 'jotai'
import {hydrate, type AtomValue} from '@/core/container/HydrateAtoms'

/** What the opener, mostly a listing's card, knows of the agent. */
export interface AgentCard {
  agentName?: string | null
  jobTitle?: string | null
  companyName?: string | null
  photoUrl?: string | null
  logoUrl?: string | null
  agentLicenseNo?: string | null
  isVerified?: boolean
  isCorporateAgent?: boolean
}

/** What the profile can be opened with. */
export interface AgentProfileRouteParams {
  agentId?: number | string
  agentName?: string
  agent?: AgentCard
  originPage?: string
  leadIntent?: string
}

export const agentIdParamAtom = atom('')
export const analyticsOriginPageParamAtom = atom<string | undefined>(undefined)
export const leadIntentParamAtom = atom('')
export const agentCardParamAtom = atom<AgentCard | undefined>(undefined)
/** Set for pages that open above the agent's profile. */
export const isAboveProfileAtom = atom(false)

export const atomValuesOf = ({agentId, agentName, agent, originPage, leadIntent}: AgentProfileRouteParams = {}): AtomValue[] => [
  hydrate(agentIdParamAtom, String(agentId ?? '')),
  hydrate(agentCardParamAtom, {agentName, ...agent}),
  hydrate(analyticsOriginPageParamAtom, originPage),
  hydrate(leadIntentParamAtom, leadIntent ?? ''),
]

/** The page of a profile's detail has atoms of its own, too. */
export const aboveProfile = ({agentId, agent}: Pick<AgentProfileRouteParams, 'agentId' | 'agent'>): AtomValue[] => [
  hydrate(agentIdParamAtom, String(agentId ?? '')),
  hydrate(agentCardParamAtom, agent),
  hydrate(isAboveProfileAtom, true),
]
