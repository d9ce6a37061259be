import {injectable} from '@/core/container/injectable'
import {buildConfig} from '@/platform/build-config'
import {apiEnvironment} from './apiEnvironment'
import {CLIENT_INFO} from './clientInfo'

/** Names the app to the sign-in service. */
@injectable()
export class XClientAuth {
  headers(): Record<string, string> {
    const {clientId, clientSecret} = CLIENT_INFO[buildConfig.COUNTRY][apiEnvironment()]
    return {'X-CLIENTID': clientId, 'X-CLIENTSECRET': clientSecret}
  }
}
