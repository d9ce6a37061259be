import type {KyInstance} from 'ky'
import {login} from '@/core/account/login'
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
          const token = await unlessAborted(login.renewed(refused), request.signal)
          if (!token) return
          const headers = new Headers(request.headers)
          headers.set('Authorization', `Bearer ${token}`)
          return transport(request.url, {method: request.method, headers, body, signal, throwHttpErrors: false})
        },
      ],
    },
  })
}
