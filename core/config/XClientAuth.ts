import {inject, injectable} from '@/core/container/injectable'
import {DebugApiEnvironmentRecord} from '@/core/storage/key-value/DebugApiEnvironmentRecord'
import {buildConfig} from '@/platform/build-config'
import {CLIENT_INFO} from './clientInfo'

/** Names the app to the sign-in service. */
@injectable()
export class XClientAuth {
  constructor(@inject(DebugApiEnvironmentRecord) private readonly chosen: DebugApiEnvironmentRecord) {}

  headers(): Record<string, string> {
    const environment = buildConfig.FLAVOR === 'internal' ? (this.chosen.get() ?? 'Staging') : 'Production'
    const {clientId, clientSecret} = CLIENT_INFO[buildConfig.COUNTRY][environment]
    return {'X-CLIENTID': clientId, 'X-CLIENTSECRET': clientSecret}
  }
}
