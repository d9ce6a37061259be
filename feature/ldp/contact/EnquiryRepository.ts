/*
 * Turns a contact by WhatsApp, LINE or phone into the record that the lead service takes. The
 * caller gives the facts about the listing; market, language and user come from injected settings
 * and storage. The identity of the asker is looked up by brand before anything is sent.
 */
import type {UnifiedEnquiry} from '@/core/api/marketplace-bff/EnquiryApi'
import {type Brand, brandOf, type BuildProfile, buildProfileId, marketOf} from '@/core/config/BuildProfile'
import {installationId} from '@/core/config/installationId'
import {inject, injectable} from '@/core/container/injectable'
import type {LeadType} from '@/core/enquiry/enquiryTypes'
import {leadSource} from '@/core/enquiry/leadSource'
import {ListingLeads} from '@/core/enquiry/ListingLeads'
import {CurrentUserIdRecord} from '@/core/storage/key-value/CurrentUserIdRecord'
import {LocaleRecord} from '@/core/storage/key-value/LocaleRecord'
import {parseJson} from '@/core/storage/parseJson'
import {asyncStorage} from '@/platform/async-storage'

export interface ListingEnquiry {
  leadType: Extract<LeadType, 'WhatsApp' | 'Line' | 'Call'>
  listingId: string
  /**
   * Null for a listing without an agent; it is sent as an empty list instead of a list that holds
   * "null".
   */
  agentId: number | null
  /** "SALE" or "RENT". */
  listingTypeCode: string
  isEnquiryV2Enabled: boolean
}

/**
 * Lead types are spelled differently in the service, so they are translated here. A new kind in
 * ListingEnquiry needs its entry too, or the lookup below no longer compiles.
 */
const enquiryTypes = {WhatsApp: 'WHATSAPP', Line: 'LINE', Call: 'CALL'} as const

/** Who asks, as each app knows its people. */
const origins: Record<Brand, () => Promise<Pick<UnifiedEnquiry, 'marketplace' | 'zvutId' | 'userId'>>> = {
  zv: async () => ({marketplace: 'ZV', zvutId: installationId()}),
  // This brand knows people by the account in the device's storage, not by the installation. With
  // no account parsed, userId is undefined and the enquiry still goes out.
  async kvt() {
    const account = parseJson(await asyncStorage.getItem('@storage:user:account')) as {id?: unknown} | undefined
    return {marketplace: 'KVT', userId: account?.id}
  },
}

/** Tells the services that somebody has got in touch with a lister. */
@injectable()
export class EnquiryRepository {
  constructor(
    @inject(buildProfileId) private readonly buildProfile: BuildProfile,
    @inject(CurrentUserIdRecord) private readonly currentUserId: CurrentUserIdRecord,
    @inject(ListingLeads) private readonly leads: ListingLeads,
    @inject(LocaleRecord) private readonly locale: LocaleRecord,
  ) {}

  /**
   * The intent is seen from the asker's side: a "SALE" listing becomes 'BUY', and any other code
   * becomes 'RENT'. The promise settles with the lead service, so a failure to tell it reaches the
   * caller.
   */
  async createEnquiry({leadType, listingId, agentId, listingTypeCode, isEnquiryV2Enabled}: ListingEnquiry) {
    // The origin is awaited while the record is being built. If reading it fails, nothing is told
    // at all.
    await this.leads.tell({
      actions: ['ENQUIRE'],
      actionFrom: leadSource.actionFrom,
      actionScreen: 'Listing Detail Page',
      agentId: agentId === null ? [] : [String(agentId)],
      country: marketOf(this.buildProfile),
      enquiryType: enquiryTypes[leadType],
      isEnquiryV2Enabled,
      isLeadCallOnly: true,
      leadIntent: listingTypeCode === 'SALE' ? 'BUY' : 'RENT',
      locale: this.locale.get(),
      listingId,
      userApiId: this.currentUserId.get() ?? '',
      ...(await origins[brandOf(this.buildProfile)]()),
    })
  }
}
