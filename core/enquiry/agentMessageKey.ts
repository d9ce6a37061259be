import type {EnquiryType} from '@/core/enquiry/enquiryTypes'

const ofOwners = {SELL: 'agent_sell_message', LET: 'agent_let_message'} as const

/** The text that asks an agent for help. Who has a property of their own isn't interested in the agent's. */
export const agentMessageKey = (intent?: EnquiryType) => ofOwners[intent as keyof typeof ofOwners] ?? ('agent_contact_message' as const)
