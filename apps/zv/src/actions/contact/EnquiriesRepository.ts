/*
 * Fetches, removes and sends enquiries, and passes recorded leads on. Requests run inside the
 * inherited `ask`, which gives callers a result; region, sign-in data and service addresses come
 * from the base class too. `saveEnquiry` goes another way, through the `ConsumerLeads` of the root
 * container. The user's ids are read anew on each call, so nothing here has to be reset when
 * somebody else signs in.
 */
import {getDefaultStore} from 'jotai'
import type {RenterProfile} from '@/core/account/isRenterProfileEmpty'
import type {EnquiryTokenRequest} from '@/core/api/enquiry-bot/EnquiriesTokenApi'
import {operatorSettings} from '@/core/config/operatorSettings'
import {getRootContainerAtom} from '@/core/container/rootContainer'
import {ConsumerLeads} from '@/core/enquiry/ConsumerLeads'
import {ENQUIRIES_PAGE_SIZE, ENQUIRY_TOKEN_TIMEOUT, type EnquiryStatus} from '@/core/enquiry/enquiryTypes'
import {leadSource} from '@/core/enquiry/leadSource'
import type {Page} from '@/core/loading/PagedList'
import {isWebPage} from '@/core/network/errors'
import {SENDING_MS} from '@/core/network/transport'
import {withoutEmpty} from '@/core/network/withoutEmpty'
import {type ErrorRecord, notLoggedInError} from '@/core/older/network/errorRecords'
import {failedResult, type Result} from '@/core/older/network/OlderResult'
import {UserRemoteRepository} from '@/core/older/network/UserRemoteRepository'
import {captureException} from '@/core/report/captureException'
import {readEach} from '@/core/report/readEach'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import {toOwnListing, type OwnListingAnswer} from '@zv/listings/mappers/toOwnListing'
import type {FormEnquiry} from './formEnquiry'

/** Somebody has got in touch, as the services keep it among their enquiries. */
export interface RecordedEnquiry {
  listingId: string
  agentId: string
  enquiryType: string
  /**
   * In milliseconds, as `Date.now()` gives them.
   */
  createdOn: number
  leadIntent: string
  marketplace: 'zv'
  isEnquiryV2Enabled: boolean
  /** A form was opened. Whether it is sent is another matter. */
  isSendEnquiryFormStart: boolean
  actionScreen?: string
  adProductCode?: string[] | null
}

/** As text or in milliseconds: leads are sent in those. */
type Moment = string | number

/** A home that the user has asked about, and what came of it. */
export interface SentEnquiry {
  listing: ListingRecord
  /** The way they chose, as leads name it. */
  enquiryType?: string
  createdOn?: Moment
  updatedOn?: Moment
  enquiryStatus?: EnquiryStatus
  enquiryReceivedTime?: Moment
  agentContactTime?: Moment
}

/**
 * The service keeps `enquiryType` inside `metadata`, while `SentEnquiry` has it at the top;
 * `fetchEnquiries` lifts it out.
 */
type EnquiryAnswer = OwnListingAnswer & {enquiry?: Omit<SentEnquiry, 'listing' | 'enquiryType'> & {metadata?: {enquiryType?: string}}}

/** The enquiries that the signed-in user has sent. */
export class EnquiriesRepository extends UserRemoteRepository {
  protected override readonly tags = {team: 'consumer-conversion', module: 'enquiry'}

  /** Newest first. */
  fetchEnquiries(page: number, abortController: AbortController): Promise<Result<Page<SentEnquiry>>> {
    // Read before the request, so a report names whoever asked, even if they sign out while it
    // runs.
    const extras = {umstId: this.authViewModel?.umstIds}
    return this.ask(async () => {
      const {data, status} = await this.networkService.get<{total?: number; listings?: EnquiryAnswer[]}>({
        baseApi: this.urlService.bffUrl,
        path: '/v1/consumer/enquiries',
        data: {...this.regionData, limit: ENQUIRIES_PAGE_SIZE, page},
        options: {...this.authenticationData, abortController},
      })
      // A missing total counts as 0, which also makes a missing list acceptable.
      const {total: totalItems = 0} = data
      // Only who has none may get no list.
      const listings = totalItems ? data.listings! : (data.listings ?? [])
      // Each entry gives a list of one or none, and `flat` joins them. Of three listings with one
      // lacking its `enquiry`, two items remain, while `totalItems` still says what the service
      // counted. `index` is the place in the full answer, so a dropped entry doesn't shift the
      // others.
      const items = readEach(
        [...listings.entries()],
        ([index, {enquiry, ...answer}]) => {
          if (!enquiry) return []
          const {metadata, ...sent} = enquiry
          const listing = toOwnListing(answer, page, index, listings.length)
          return [{...sent, enquiryType: metadata?.enquiryType, listing}]
        },
        {extras, tags: this.tags},
      ).flat()
      // `Date` takes both text and milliseconds, so the two kinds of moment can be compared. An
      // enquiry without a date counts as 0 and goes last. The order holds within a page, not
      // across pages.
      const timeOf = ({createdOn = 0}: SentEnquiry) => new Date(createdOn).getTime()
      items.sort((one, other) => timeOf(other) - timeOf(one))
      // Rounds up so that a last page which isn't full still counts: with 20 to a page, 41
      // enquiries would make 3 pages.
      return {data: {items, totalItems, totalPages: Math.ceil(totalItems / ENQUIRIES_PAGE_SIZE)}, status}
    }, extras)
  }

  deleteEnquiry(listingId: number) {
    return this.ask(
      () =>
        this.networkService.delete({
          baseApi: this.urlService.bffUrl,
          path: '/v1/consumer/enquiry',
          data: {...this.regionData, listingId},
          options: this.authenticationData,
        }),
      {umstId: this.authViewModel?.umstIds, listingId},
    )
  }

  /** Takes back the consent to hand the user's details on. */
  async revokeEnquiriesConsent() {
    // Nobody signed in and a user who lacks either id end alike, with a failed result and no
    // request.
    const {umstIds: umstId, userId} = this.authViewModel ?? {}
    if (!umstId || !userId) return failedResult(notLoggedInError)
    return this.ask(() =>
      this.networkService.delete({
        baseApi: this.urlService.bffUrl,
        path: '/v1/user/profile/withdraw/lead-consent',
        data: {...this.regionData, umstId, userId},
        options: this.authenticationData,
      }),
    )
  }

  async saveEnquiry(enquiry: RecordedEnquiry, {renterProfile, name}: {renterProfile?: RenterProfile; name?: string}) {
    // Leads of people who aren't signed in are dropped without an error, so callers needn't check
    // first.
    if (!this.authViewModel?.isLoggedIn) return
    // Null, not undefined, stands for a profile that isn't shared.
    const userProfile = renterProfile ? withoutEmpty(renterProfile) : null
    // Jotai's default store can be read outside React, which lets a plain class reach the
    // container without a hook.
    const leads = getDefaultStore().get(getRootContainerAtom).get(ConsumerLeads)
    await leads.tell({actionFrom: leadSource.actionFrom, enquiries: [enquiry], userProfile, name})
  }

  /** A reference by which the operator knows whom and what a message is about. */
  getEnquiriesToken({brand, ...request}: EnquiryTokenRequest, abortController: AbortController) {
    // The token service calls the region `country`. Together with the brand it travels in the
    // query, while the rest of the request is the body.
    const {region: country, locale} = this.regionData
    return this.ask(() =>
      this.networkService.post<{enquiryAuthorizationToken?: string}>({
        baseApi: this.urlService.enquiryBotUrl,
        path: '/v1/enquiries/tokens',
        data: request,
        options: {...this.authenticationData, param: {country, locale, brand}, timeout: ENQUIRY_TOKEN_TIMEOUT, abortController},
      }),
    )
  }

  /** Sends what somebody has written to the lister of a home, or to an agent. */
  async sendEnquiry(form: FormEnquiry) {
    const {regionBaseUrl, zvsfURL} = this.urlService
    const {formEnquiryToken} = operatorSettings
    // With `customData` the source loses its leading scheme and keeps the rest; otherwise it goes
    // out whole.
    const source = form.customData ? regionBaseUrl.replace(/^https?:\/\//, '') : regionBaseUrl
    // The form's `listingId` picks the path: 7 goes to the listing's, none to the agent's.
    // `regionData` is spread last, so its fields win over any of the same name in the form. The
    // operator's token, where there is one, takes the place of the user's sign-in data.
    return this.ask(() =>
      this.networkService
        .post({
          baseApi: zvsfURL,
          path: `/v2/${form.listingId ? 'listing' : 'agent'}/enquiry?region=${this.regionData.region}`,
          data: {...withoutEmpty(form), contactLocation: this.regionData.region, source, ...this.regionData},
          options: {
            ignoreAuth: true,
            timeout: SENDING_MS,
            headers: {...this.createClientHeaders(), ...(formEnquiryToken && {Authorization: `Basic ${formEnquiryToken}`})},
          },
        })
        .catch((error: ErrorRecord) => {
          const {agentId, listingId} = form
          // The service's words may repeat those of whoever wrote.
          const isAnswer = (error.status ?? 0) >= 400 && !isWebPage(error.message)
          // The copy keeps status and code and swaps the message alone. A 401 that echoes the form
          // is reported without its words; an error without a status counts as 0 and keeps its own
          // message, as does a web page.
          const told = isAnswer ? {...error, message: 'The enquiry was refused'} : error
          // Of the form, just the ids go along as extras; name, email, phone and message stay out.
          // The report gets `told`, whereas `ask` receives the original error.
          captureException(told, {extras: {agentId, listingId}, tags: this.tags})
          throw error
        }),
    )
  }
}
