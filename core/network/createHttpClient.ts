import {type BuildProfile, marketOf} from '@/core/config/BuildProfile'
import type {XClientAuth} from '@/core/config/XClientAuth'
import type {AuthRecord, TokenPair} from '@/core/storage/key-value/AuthRecord'
import type {LocaleRecord} from '@/core/storage/key-value/LocaleRecord'
import type {HttpClient, Query} from './HttpClient'
import {LoginRenewal} from './LoginRenewal'
import {transport} from './transport'
import {getUserAgent} from './userAgent'

interface Dependencies {
  buildProfile: BuildProfile
  login: AuthRecord
  locale: LocaleRecord
  authEndpoint: {domain(): string}
  clientAuth: XClientAuth
}

export function createHttpClient({buildProfile, login, locale, authEndpoint, clientAuth}: Dependencies): HttpClient {
  const named = transport.extend({headers: getUserAgent(buildProfile)})

  const renewal = new LoginRenewal(login, refreshToken =>
    named
      .post(`${authEndpoint.domain()}/v1/jwt/refresh-token`, {
        headers: {...clientAuth.headers(), 'Content-Type': 'application/x-www-form-urlencoded'},
        body: new URLSearchParams({grant_type: 'refresh_token', refresh_token: refreshToken}).toString(),
      })
      .json<Partial<TokenPair>>(),
  )

  return named.extend({
    hooks: {
      init: [
        options => {
          const own = Object.entries((options.searchParams ?? {}) as Query).filter(([, value]) => value != null)
          options.searchParams = {region: marketOf(buildProfile), locale: locale.get(), ...Object.fromEntries(own)}
        },
      ],
      beforeRequest: [
        ({request}) => {
          if (login.exist()) request.headers.set('Authorization', `Bearer ${login.get().accessToken}`)
        },
      ],
      afterResponse: [
        async ({request, options, response}) => {
          const refused = request.headers.get('Authorization')?.replace('Bearer ', '')
          if (response.status !== 401 || !refused || !login.exist()) return
          const token = await renewal.tokenInsteadOf(refused)
          if (!token) return
          const headers = new Headers(request.headers)
          headers.set('Authorization', `Bearer ${token}`)
          return named(request.url, {method: request.method, headers, body: options.body, signal: options.signal})
        },
      ],
    },
  }) as HttpClient
}
