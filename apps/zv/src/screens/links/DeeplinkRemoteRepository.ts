/*
 * Asks the service which page lies behind a link and returns it in the shape that the app's
 * screens use. The listing and the project insights are mapped to the app's own records, the
 * remaining fields pass through as they came, and the response's status goes along. Request and
 * mapping both run inside attempt, so an error in either ends up there under one message.
 */
import {attempt, record} from '@/core/older/network/attempt'
import {BaseRemoteRepository, type RemoteRepositoryDependencies} from '@/core/older/network/BaseRemoteRepository'
import {buildConfig} from '@/platform/build-config'
import type {WebSearchParameters} from '@zv/criteria/criteriaOfWebSearch'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import type {ListingDetailsMapper} from '@zv/listings/mappers/ListingDetailsMapper'
import type {V1Listing} from '@zv/listings/mappers/V1Listing'
import {mapProjectInsights, type ProjectAnswer, type ProjectInsightsData} from '../insights/project/mapProjectInsights'

/** What the site shows behind a link, for the app to show the same. */
export interface LinkAnswer {
  /**
   * Selects the case in routesOf, and with it which of the other fields are needed. All are
   * optional, so each case checks its own first.
   */
  redirectTo?: string
  listingResults?: {searchParams: WebSearchParameters; campaignDetail?: object | null; searchCriteriaText?: string}
  listingDetails?: ListingRecord
  agent?: {agentId?: number | string}
  projectInsights?: {projectId?: number | string; intent?: string; data: ProjectInsightsData}
  alertMessage?: string
  rayId?: string
}

/** Only the service knows the paths of the site. */
export class DeeplinkRemoteRepository extends BaseRemoteRepository {
  /**
   * Only this one method is needed, so a test can pass a small object in place of the whole
   * mapper.
   */
  private readonly listingDetailsMapper: Pick<ListingDetailsMapper, 'toListingDetails'>

  constructor({
    listingDetailsMapper,
    ...dependencies
  }: RemoteRepositoryDependencies & {listingDetailsMapper: Pick<ListingDetailsMapper, 'toListingDetails'>}) {
    super(dependencies)
    this.listingDetailsMapper = listingDetailsMapper
  }

  parseDeeplink({url, locale}: {url: string; locale: string}) {
    return attempt<LinkAnswer>({message: 'parseDeeplink Failure'}, async () => {
      // The type argument describes the raw answer, in which the two mapped fields still have the
      // service's shapes. In the request, btoa throws on characters beyond Latin-1, such as Thai
      // letters in a path, so the address is percent-encoded first.
      const {data, status} = await this.networkService.get<
        Omit<LinkAnswer, 'listingDetails' | 'projectInsights'> & {listingDetails?: V1Listing; projectInsights?: ProjectAnswer}
      >({
        baseApi: this.urlService.bffUrl,
        path: '/v2/deeplink',
        data: {url: btoa(encodeURIComponent(url)), region: buildConfig.COUNTRY, locale},
        options: {...this.authenticationData, qs: {encode: false}},
      })
      // The two fields that need mapping are taken out of the rest. When one is missing its mapper
      // isn't called, and the field stays empty.
      const {listingDetails, projectInsights, ...answer} = record(data)
      return {
        data: {
          ...answer,
          listingDetails: listingDetails && (await this.listingDetailsMapper.toListingDetails(listingDetails)),
          projectInsights: projectInsights && {
            projectId: projectInsights.data.projectId,
            intent: projectInsights.data.intent,
            data: mapProjectInsights(projectInsights, this.urlService.projectDetailsUrl),
          },
        },
        status,
      }
    })
  }
}
