import {firstValueFrom} from 'rxjs'
import {AccountRepository} from '@/core/account/AccountRepository'
import {login} from '@/core/account/login'
import {EnquiriesTokenApi} from '@/core/api/enquiry-bot/EnquiriesTokenApi'
import {orUnknown} from '@/core/async/orUnknown'
import {type BuildProfile, buildProfileId, marketOf} from '@/core/config/BuildProfile'
import {observeFeatureFlag} from '@/core/config/featureFlags'
import {inject, injectable} from '@/core/container/injectable'
import {ConsumerLeads} from '@/core/enquiry/ConsumerLeads'
import {EnquiryTokenType, EnquiryType, LeadType} from '@/core/enquiry/enquiryTypes'
import {leadSource} from '@/core/enquiry/leadSource'
import {ZV_WHATSAPP_BUSINESS_NUMBER} from '@/core/enquiry/operatorContacts'

const PAGE = 'Agent Profile Page'

export interface AgentLead {
  agentId: string
  leadIntent?: EnquiryType
}

/** What the services learn of who gets in touch with an agent. */
@injectable()
export class AgentEnquiries {
  constructor(
    @inject(EnquiriesTokenApi) private readonly tokens: EnquiriesTokenApi,
    @inject(ConsumerLeads) private readonly leads: ConsumerLeads,
    @inject(AccountRepository) private readonly account: AccountRepository,
    @inject(buildProfileId) private readonly buildProfile: BuildProfile,
  ) {}

  /** With a token a chat goes to the operator, who knows by it whom it is for. Nothing where it goes straight to the agent. */
  async operatorChat({agentId, leadIntent = EnquiryType.Buy}: AgentLead): Promise<{phoneNo: string; token: string} | undefined> {
    const phoneNo = ZV_WHATSAPP_BUSINESS_NUMBER[marketOf(this.buildProfile)]
    if (!phoneNo || !(await this.isThroughOperator())) return undefined
    const {enquiryAuthorizationToken: token} = await this.tokens.getEnquiryToken({
      type: EnquiryTokenType.Agent,
      targetId: agentId,
      context: {leadIntent, leadSourcePlatform: leadSource.leadSourcePlatform, leadSourcePage: PAGE},
      brand: 'zv',
    })
    if (!token) throw new Error('An enquiry got no token')
    return {phoneNo, token}
  }

  /** The newer way. Agents write to each other without the operator. */
  private async isThroughOperator() {
    if ((await firstValueFrom(observeFeatureFlag('enquiryVersion'))) !== 2) return false
    if (!(await firstValueFrom(observeFeatureFlag('enableAgentEnquiry')))) return true
    const user = await orUnknown(firstValueFrom(this.account.observeCurrentUser()))
    return !user?.isAgentActive
  }

  /** A form's lead comes twice: when it opens, and, from the form itself, once it was sent. */
  async record({agentId, leadIntent = EnquiryType.Buy}: AgentLead, enquiryType: LeadType): Promise<void> {
    const owner = login.owner()
    const enquiry = {
      listingId: '',
      agentId,
      enquiryType,
      createdOn: Date.now(),
      leadIntent,
      marketplace: 'zv',
      isEnquiryV2Enabled: await this.isThroughOperator(),
      isSendEnquiryFormStart: enquiryType === LeadType.ContactForm,
      actionScreen: PAGE,
    }
    // The next user has contacted nobody.
    if (login.owner() !== owner) return
    await this.leads.tell({actionFrom: leadSource.actionFrom, enquiries: [enquiry], userProfile: null})
  }
}
