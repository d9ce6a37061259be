import type {KyInstance} from 'ky'
import {login} from '@/core/account/login'
import {orUnknown} from '@/core/async/orUnknown'
import {PATIENCE_MS} from './transport'
import {unlessAborted} from './unlessAborted'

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
const isForEverybody = (address: string) => FOR_EVERYBODY.some(path => new URL(address).pathname.includes(path))

/** The same transport for requests that may carry the login: one that is refused for its token goes again, once, with the renewed one. */
export function withLogin(transport: KyInstance): KyInstance {
  return transport.extend({
    // For both, and the renewal in between.
    totalTimeout: 2 * PATIENCE_MS,
    hooks: {
      afterResponse: [
        async ({request, options: {body, signal}, response}) => {
          const refused = /^Bearer (.+)/.exec(request.headers.get('authorization') ?? '')?.[1]
          if (response.status !== 401 || !refused) return
          const isOpen = isForEverybody(request.url)
          const renewed = login.renewed(refused)
          const token = await unlessAborted(isOpen ? orUnknown(renewed) : renewed, request.signal)
          if (!token && !isOpen) return
          const headers = new Headers(request.headers)
          if (token) headers.set('Authorization', `Bearer ${token}`)
          else headers.delete('Authorization')
          return transport(request.url, {method: request.method, headers, body, signal, throwHttpErrors: false})
        },
      ],
    },
  })
}
