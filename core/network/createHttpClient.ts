import {login} from '@/core/account/login'
import {type BuildProfile, marketOf} from '@/core/config/BuildProfile'
import type {LocaleRecord} from '@/core/storage/key-value/LocaleRecord'
import type {HttpClient, Query} from './HttpClient'
import {transport} from './transport'
import {getUserAgent} from './userAgent'
import {withLogin} from './withLogin'

interface Dependencies {
  buildProfile: BuildProfile
  locale: LocaleRecord
}

export function createHttpClient({buildProfile, locale}: Dependencies): HttpClient {
  return withLogin(transport).extend({
    headers: getUserAgent(buildProfile),
    hooks: {
      init: [
        options => {
          const own = Object.entries((options.searchParams ?? {}) as Query).filter(([, value]) => value != null)
          options.searchParams = {region: marketOf(buildProfile), locale: locale.get(), ...Object.fromEntries(own)}
        },
      ],
      beforeRequest: [
        ({request, options}) => {
          const tokens = options.context.isAnonymous ? undefined : login.tokens()
          if (tokens) request.headers.set('Authorization', `Bearer ${tokens.accessToken}`)
        },
      ],
    },
  }) as HttpClient
}
