import {agentMessageKey} from '@/core/enquiry/agentMessageKey'
import type {EnquiryType} from '@/core/enquiry/enquiryTypes'
import type {Translation} from '@zv/base/providers/TranslationProvider'
import type {Agent} from '@zv/listings/agents/Agent'

/** What a person's first message to an agent says when it is about no home. */
export const constructAgentMessage = ({agentName = ''}: Agent, t: Translation['t'], intent?: EnquiryType) =>
  t(agentMessageKey(intent), {name: agentName})
