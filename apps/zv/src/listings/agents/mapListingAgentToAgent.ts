import {checkIsDeveloperAccount} from '@/core/listing/lister'
import type {AgentRecord} from '@/core/listing/ListingFacts'
import type {Agent} from './Agent'

/** A listing's agent as the screens about agents know one. */
export const mapListingAgentToAgent = (agent: AgentRecord): Agent => ({
  agentId: Number(agent.id),
  agentName: agent.name,
  logoUrl: agent.agencyLogo,
  photoUrl: agent.agentPhotoUrl,
  agentLicenseNo: agent.licenseNumber,
  companyName: agent.agencyName,
  agencyCeaLicenseNo: agent.ceaLicenseNumber,
  agencyLicenseId: agent.agencyLicenseId,
  alternativeCeaRegistrationNo: agent.alternativeCeaRegistrationNo,
  phoneNumber: agent.mobileNumber,
  lineId: agent.lineId,
  badge: agent.badge,
  verified: agent.verified,
  isVerified: agent.isVerified,
  isDeveloper: [agent.account?.accountRuleCode, agent.account?.accountSubtype].some(checkIsDeveloperAccount),
})
