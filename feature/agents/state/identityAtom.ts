import {atom} from 'jotai'
import {unescapeHtml} from '@/core/text/masking'
import {agentText} from '../texts/agentText'
import {agentCardParamAtom} from './params'
import {agentProfileAtom} from './profileResults'

/** Who the agent is: what the service told or, before its answer, what the card knew. */
export const identityAtom = atom(get => {
  const agent = get(agentProfileAtom)
  if (!agent) {
    const {agentName, photoUrl, jobTitle, companyName, logoUrl, agentLicenseNo, isVerified, isCorporateAgent} =
      get(agentCardParamAtom) ?? {}
    return {
      name: unescapeHtml(agentName ?? ''),
      photoUrl,
      jobTitle,
      agencyName: companyName,
      logoUrl,
      licence: agentLicenseNo,
      isVerified,
      isCompany: isCorporateAgent,
    }
  }
  const {firstName, lastName} = agent
  return {
    name: unescapeHtml(agentText('agent_full_name', {firstName, lastName})).trim(),
    photoUrl: agent.profileImage?.[0]?.mediaUrl,
    jobTitle: unescapeHtml(agent.jobTitle),
    agencyName: unescapeHtml(agent.agencyName),
    logoUrl: agent.agencyLogoUrl,
    licence: agent.agentLicenceId,
    agencyLicence: agent.agencyLicenceId,
    isVerified: agent.isVerified,
    isCompany: agent.accountType === 'CORPORATE',
    award: agent.agentAwards?.[0]?.title,
  }
})
