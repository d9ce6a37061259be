// What only those need whose login has run out: the first code goes without it.
import type {KyInstance, NormalizedOptions} from 'ky'
import {orUnknown} from '@/core/async/orUnknown'
import {apiEnvironment} from '@/core/config/apiEnvironment'
import {XClientAuth} from '@/core/config/XClientAuth'
import {failureKindOf} from '@/core/loading/failureKindOf'
import {blockedByCloudflare, ConnectionError, HTTPError, isWebPage} from '@/core/network/errors'
import {serviceAddress} from '@/core/network/serviceAddress'
import {SENDING_MS, transport} from '@/core/network/transport'
import {unlessAborted} from '@/core/network/unlessAborted'
import {getUserAgent} from '@/core/network/userAgent'
import type {TokenPair} from '@/core/storage/key-value/AuthRecord'
import {buildConfig} from '@/platform/build-config'

/**
 * What a guest may ask, too, and is told the same: homes, agents, projects, prices. Nothing that is somebody's own, nor changes. A request that
 * isn't here fails while its login can't be renewed. Services may lie in a folder of their host, before these paths.
 */
const FOR_EVERYBODY = [
  'GET /bff/agent-profile/:id',
  'GET /bff/agent-profile/active-listing-clusters',
  'GET /bff/agent-profile/active-listings',
  'GET /bff/listings/:id',
  'GET /bff/listings/recommendations',
  'GET /v1/listing/prompts',
  'GET /v1/my/packages',
  'GET /v1/price-insights',
  'GET /v1/projects/:id',
  'GET /v1/property-transactions/aggregated',
  'GET /v1/property-transactions/transactions',
  'GET /v1/reference/geo/hierarchy',
  'GET /v1/reference/listing',
  'GET /v1/search',
  'GET /v2/deeplink',
  'GET /v2/public/answers/aggregation',
  'GET /v2/sg/packages',
  'GET /v3/agent',
  'GET /v5/listings/:id',
  'POST /v1/route/table',
  'POST /v2/search',
]

// An id has a digit, which tells it from "mine" and the like.
const forEverybody = FOR_EVERYBODY.map(request => new RegExp(`^${request.replace(' ', ' .*').replace(':id', String.raw`[^/]*\d[^/]*`)}$`))

export const isForEverybody = ({method, url}: Pick<Request, 'method' | 'url'>) =>
  forEverybody.some(request => request.test(`${method} ${new URL(url).pathname}`))

let hasNoLine = false

/** Whether a login can't be renewed because there is no connection. */
export const isOffline = () => hasNoLine

/** What was refused for its token goes once more. Without a new one there is no answer but for what guests may ask, too. */
export async function sendAgain(
  client: KyInstance,
  {url, method, headers: sent, signal: giveUp}: Request,
  {body, signal}: NormalizedOptions,
  renewed: Promise<string | undefined>,
): Promise<Response | undefined> {
  const isOpen = isForEverybody({method, url})
  const token = await unlessAborted(isOpen ? orUnknown(renewed) : renewed, giveUp)
  if (!token && !isOpen) {
    if (hasNoLine) throw new ConnectionError()
    return
  }
  const headers = new Headers(sent)
  if (token) headers.set('Authorization', `Bearer ${token}`)
  else headers.delete('Authorization')
  return client(url, {method, headers, body, signal, throwHttpErrors: false})
}

/** The pair that takes the place of a spent refresh token; nothing where the service can't be asked now. */
export async function askForTokens(spent: string): Promise<TokenPair | 'refused' | undefined> {
  hasNoLine = false
  const address = serviceAddress('auth', apiEnvironment(), buildConfig.BUILD_PROFILE)
  try {
    const {accessToken, refreshToken} = await transport
      .post(`${address}/v1/jwt/refresh-token`, {
        headers: {
          ...getUserAgent(buildConfig.BUILD_PROFILE),
          ...new XClientAuth().headers(),
          'Content-Type': 'application/x-www-form-urlencoded',
        },
        body: new URLSearchParams({grant_type: 'refresh_token', refresh_token: spent}).toString(),
        timeout: SENDING_MS,
      })
      .json<Partial<TokenPair>>()
    return accessToken && refreshToken ? {accessToken, refreshToken} : undefined
  } catch (error) {
    hasNoLine = failureKindOf(error) === 'offline'
    return refuses(error) ? 'refused' : undefined
  }
}

/** Only the service's own refusal ends a login; a bad connection or a failing service says nothing about the token. */
function refuses(error: unknown) {
  if (!(error instanceof HTTPError)) return false
  // After a time-out and too many requests it hasn't judged the token.
  if (!/^4(?!08|29)/.test(String(error.response.status))) return false
  return !blockedByCloudflare(error) && !isWebPage(error.data)
}
