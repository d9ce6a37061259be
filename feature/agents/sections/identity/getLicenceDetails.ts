import {agentText} from '../../texts/agentText'

/** The agent's licence and their agency's, as far as they are known. */
export function getLicenceDetails(agentLicenceId?: string | null, agencyLicenceId?: string | null): string[] {
  return [
    agentLicenceId ? agentText('agent_licence', {licenceId: agentLicenceId}) : '',
    agencyLicenceId ? agentText('agency_licence', {licenceId: agencyLicenceId}) : '',
  ].filter(Boolean)
}
