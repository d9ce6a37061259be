// What only those need whose login has run out: the first code goes without it.
import {apiEnvironment} from '@/core/config/apiEnvironment'
import {XClientAuth} from '@/core/config/XClientAuth'
import {blockedByCloudflare, HTTPError, isWebPage} from '@/core/network/errors'
import {serviceAddress} from '@/core/network/serviceAddress'
import {SENDING_MS, transport} from '@/core/network/transport'
import {getUserAgent} from '@/core/network/userAgent'
import type {TokenPair} from '@/core/storage/key-value/AuthRecord'
import {buildConfig} from '@/platform/build-config'

/** What a guest may ask, too, and is told the same: homes, agents, projects, prices, places. Nothing that is somebody's own, nor changes. */
const FOR_EVERYBODY = [
  '/bff/agent-profile/',
  '/bff/listings/',
  '/directions',
  '/packages',
  '/place',
  '/reverseGeocode',
  '/v1/listing/prompts',
  '/v1/price-insights',
  '/v1/projects/',
  '/v1/property-transactions/',
  '/v1/reference/',
  '/v1/route/table',
  '/v1/search',
  '/v2/deeplink',
  '/v2/public/',
  '/v2/search',
  '/v3/agent',
  '/v5/listings/',
]

export const isForEverybody = (address: string) => FOR_EVERYBODY.some(path => new URL(address).pathname.includes(path))

/** The pair that takes the place of a spent refresh token; nothing where the service can't be asked now. */
export async function askForTokens(spent: string): Promise<TokenPair | 'refused' | undefined> {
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
