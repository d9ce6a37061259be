import {injectable} from 'inversify'
import {buildConfig} from '@/platform/build-config'
import {CLIENT_INFO} from './clientInfo'

/** Names the app to the sign-in service. */
@injectable()
export class XClientAuth {
  headers(): Record<string, string> {
    const {clientId, clientSecret} = CLIENT_INFO[buildConfig.COUNTRY].Production
    return {'X-CLIENTID': clientId, 'X-CLIENTSECRET': clientSecret}
  }
}
