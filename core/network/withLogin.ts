import type {KyInstance} from 'ky'
import {login} from '@/core/account/login'
import {orUnknown} from '@/core/async/orUnknown'
import {PATIENCE_MS} from './transport'

/** The same transport for requests that may carry the login: one that is refused for its token goes again, once, with the renewed one. */
export function withLogin(transport: KyInstance): KyInstance {
  return transport.extend({
    // For both, and the renewal in between.
    totalTimeout: 2 * PATIENCE_MS,
    hooks: {
      afterResponse: [
        async ({request, options, response}) => {
          const refused = /^Bearer (.+)/.exec(request.headers.get('authorization') ?? '')?.[1]
          if (response.status !== 401 || !refused) return
          const renewed = login.renewed(refused)
          return (await orUnknown(import('@/core/account/expiredLogin'), PATIENCE_MS))?.sendAgain(transport, request, options, renewed)
        },
      ],
    },
  })
}
