import type {KyInstance} from 'ky'
import {login} from '@/core/account/login'
import {orUnknown} from '@/core/async/orUnknown'
import {PATIENCE_MS} from './transport'
import {unlessAborted} from './unlessAborted'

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
          const renewed = login.renewed(refused)
          const expired = await orUnknown(import('@/core/account/expiredLogin'))
          const isOpen = expired?.isForEverybody(request)
          const token = await unlessAborted(isOpen ? orUnknown(renewed) : renewed, request.signal)
          if (!token && !isOpen) return expired?.blameLine()
          const headers = new Headers(request.headers)
          if (token) headers.set('Authorization', `Bearer ${token}`)
          else headers.delete('Authorization')
          return transport(request.url, {method: request.method, headers, body, signal, throwHttpErrors: false})
        },
      ],
    },
  })
}
