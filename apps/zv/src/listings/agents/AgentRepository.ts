/*
 * Asks several services about agents and turns their answers into the app's own types. Each public
 * method wraps its request in `attempt`, so an error thrown while asking or reading becomes a
 * failed result instead of a rejection. `search` chooses between two services with different
 * queries and answers, and both paths meet in `pageOf`. Ratings and reviews share `ask`, which
 * adds the fields that the answers service needs. Nothing is kept between calls; country, region
 * and user are read anew for each request.
 */
import {APPLICATION_TOKEN} from '@/core/config/clientInfo'
import type {Country} from '@/core/config/markets'
import {operatorSettings} from '@/core/config/operatorSettings'
import type {Page} from '@/core/loading/PagedList'
import {attempt, record} from '@/core/older/network/attempt'
import {BaseRemoteRepository} from '@/core/older/network/BaseRemoteRepository'
import {notLoggedInError} from '@/core/older/network/errorRecords'
import {failedResult, type Result} from '@/core/older/network/OlderResult'
import {readEach} from '@/core/report/readEach'
import {embedAddress} from '@/core/text/embedAddress'
import {extractYoutubeVideoId} from '@/core/text/videoLinks'
import {buildConfig} from '@/platform/build-config'
import {serviceOrigin} from '@/platform/service-origin'
import {shareSheet} from '@/platform/share'
import type {Agent} from './Agent'
import type {DirectoryAgentAnswer, FoundAgentAnswer, ProfileAnswer, ReviewAnswer, VideoAnswer} from './AgentAnswers'
import type {AgentRatingSummary} from './AgentRatingSummary'
import type {AgentSearchCriteria} from './AgentSearchCriteria'
import {agentOfDirectory, agentOfSearch, readAgentProfile} from './readAgents'
import {readReviews} from './readReviews'

/**
 * Sent as the limit and also used to work out the number of pages, so both must stay the same
 * value.
 */
const PAGE_SIZE = 30

/** The form that people rate agents with. */
const FORM_IDENTIFIER: Record<Country, string> = {sg: 'sg-agent-rating', my: 'my-agent-rating', th: ''}

interface AgentRequest {
  agentId: number | string
}

/** The agents of the market: who they are, and what people say of them. */
export class AgentRepository extends BaseRemoteRepository {
  /** Agents come from the directory when they are to know a district or a kind of home, and from the older search otherwise. */
  search(criteria: AgentSearchCriteria, pageNumber: number, abortController?: AbortController) {
    const {freetext, property_specialist_type_code: specialities, district_code: district, intent} = criteria
    // The directory's query has no place for a name or an estate, so either one leads to the older
    // search, even beside a district. {district_code: 'D09'} goes to the directory as
    // districtCodes ['D09']; {hdb_estate: '5'} does not.
    const isForDirectory = !freetext && !criteria.hdb_estate && (specialities || district)
    if (!isForDirectory) return this.getAgents(criteria, pageNumber, abortController)
    return this.getAgentsSearch({specialities, districtCodes: district ? [district] : undefined, intent}, pageNumber, abortController)
  }

  private getAgents(criteria: AgentSearchCriteria, page: number, abortController?: AbortController) {
    // The name that somebody typed is nobody else's business.
    return attempt({fields: Object.keys(criteria), page}, async () => {
      // The criteria are already named as this service wants them and are spread first, so the
      // paging and region fields win over any of the same name.
      const {data, status} = await this.networkService.get<{records: FoundAgentAnswer[]; total: number | string}>({
        baseApi: this.urlService.zvsfURL,
        path: '/v3/agent',
        data: {...criteria, page, limit: PAGE_SIZE, ...this.regionData, access_token: APPLICATION_TOKEN[buildConfig.COUNTRY]},
        options: {...this.authenticationData, abortController},
      })
      const {records, total} = record(data)
      // An agent who can't be read is left out, so a page can hold fewer items than the service
      // sent.
      return {data: pageOf(readEach(records, agentOfSearch), total), status}
    })
  }

  private getAgentsSearch(
    query: {specialities?: string; districtCodes?: string[]; intent?: string},
    page: number,
    abortController?: AbortController,
  ) {
    // The query can be passed on whole here: it holds codes and an intent, since `search` sends
    // typed names to `getAgents`.
    return attempt({query, page}, async () => {
      // The directory takes the same region value under the name `country`.
      const {region: country, locale} = this.regionData
      const {data, status} = await this.networkService.get<{agents: DirectoryAgentAnswer[]; total: string}>({
        baseApi: this.urlService.bffUrl,
        path: '/agents-directory/search',
        data: {...query, showMostActiveAgents: false, page, limit: PAGE_SIZE, country, locale},
        options: {ignoreAuth: true, abortController},
      })
      const {agents, total} = record(data)
      // Without this check an answer that lacks the list could look like a search that found
      // nobody. Thrown inside `attempt`, it becomes a failed result.
      if (!agents) throw new Error('Invalid response structure')
      return {data: pageOf(readEach(agents, agentOfDirectory), total), status}
    })
  }

  getAgentProfileInfo({agentId}: AgentRequest, abortController?: AbortController) {
    return attempt({agentId}, async () => {
      const {data, status} = await this.networkService.get<ProfileAnswer>({
        baseApi: this.urlService.bffUrl,
        path: '/v1/consumer/agentProfile',
        data: {agentId, ...this.regionData},
        options: {ignoreAuth: true, abortController},
      })
      return {data: readAgentProfile(record(data)), status}
    })
  }

  getAgentOverallRating({agentId}: AgentRequest, abortController?: AbortController) {
    return attempt({agentId}, async () => {
      const {data, status} = await this.answersOf<AgentRatingSummary>('aggregation', agentId, abortController)
      // The answers service wraps its content in `responseData`, which is taken off here so that
      // callers get the summary itself.
      return {data: record(data).responseData, status}
    })
  }

  getAgentReviews({agentId}: AgentRequest, abortController?: AbortController) {
    return attempt({agentId}, async () => {
      const {data, status} = await this.answersOf<ReviewAnswer[]>('reviews', agentId, abortController)
      const items = readReviews(record(data).responseData)
      // The request names no page, so what comes back is treated as the full list, and one page
      // keeps a paged list from asking for more.
      return {data: {items, totalPages: 1}, status}
    })
  }

  /** What the user has said of an agent themselves. */
  getUserReviewForAgent({agentId}: AgentRequest, abortController?: AbortController): Promise<Result<object>> {
    const userId = this.authViewModel?.umstIds
    // Resolves to a failure without asking the network, so callers treat a missing login like any
    // other failed result.
    if (!userId) return Promise.resolve(failedResult(notLoggedInError))
    return attempt({agentId}, async () => {
      const {data, status} = await this.ask<object>('/v2/answers/getSubmittedForm', {agentId, userId}, abortController)
      return {data: record(data), status}
    })
  }

  /** What the video site tells of an agent's video, and how it is embedded. */
  getVideo(url: string, abortController?: AbortController) {
    return attempt({url}, async () => {
      // Uses the operator's video site if one is set, and the service's own origin otherwise.
      const {data, status} = await this.networkService.get<VideoAnswer>({
        baseApi: operatorSettings.videoSite || serviceOrigin,
        path: '/oembed',
        data: {url: sharedAddress(url), format: 'json'},
        options: {ignoreAuth: true, abortController},
      })
      const {html, thumbnail_url: thumbnail, title} = record(data)
      // The markup itself isn't handed on, only the address found in it, which is undefined when
      // there is no usable frame.
      return {data: {thumbnail, title, address: embedAddress(html)}, status}
    })
  }

  share({agentId, agentName: title = ''}: Agent) {
    return attempt({agentId}, async () => {
      const url = `${this.urlService.regionBaseUrl}/agent/${agentId}`
      // No service answers here, so the status is set by hand; `data` is what the share sheet
      // returns.
      return {data: await shareSheet.open({url, title, subject: title}), status: 200}
    })
  }

  /**
   * `kind` is the last part of the path: 'aggregation' for the rating, 'reviews' for the texts.
   */
  private answersOf<Answer>(kind: string, agentId: number | string, abortController?: AbortController) {
    return this.ask<{responseData: Answer}>(`/v2/public/answers/${kind}`, {agentId}, abortController)
  }

  /**
   * For 'my' this sends region 'MY' and form 'my-agent-rating'. `about` is spread before
   * `formIdentifier`, so it can't replace the form.
   */
  private ask<Answer>(path: string, about: AgentRequest & {userId?: string}, abortController?: AbortController) {
    const {COUNTRY} = buildConfig
    return this.networkService.get<Answer>({
      baseApi: this.urlService.agentPerformanceUrl,
      path,
      data: {region: COUNTRY.toUpperCase(), brand: 'ZV', ...about, formIdentifier: FORM_IDENTIFIER[COUNTRY]},
      options: {ignoreAuth: true, abortController},
    })
  }
}

function pageOf(items: Agent[], total: number | string): Page<Agent> {
  // The total may be text: '45' gives 45 items and, at 30 a page, 2 pages. If it is missing,
  // unreadable or 0, the number of items on this page stands in.
  const totalItems = Number.parseInt(String(total), 10) || items.length
  return {items, totalItems, totalPages: Math.ceil(totalItems / PAGE_SIZE)}
}

/** The video site knows its videos by the address that people share, not by that of its player. */
function sharedAddress(url: string) {
  // Only addresses containing 'embed' are looked at. If no YouTube id is found in one, `id` is
  // falsy and the address goes out unchanged.
  const id = url.includes('embed') && extractYoutubeVideoId(url)
  return id ? `https://youtu.be/${id}` : url
}
