/*
 * Tells the analytics client who sends its events, once the first screen is up. The client's code
 * is loaded only then, for the app that the build profile names, and the current user is followed
 * from there on.
 */
import {LoadCurrentUserUseCase} from '@/core/account/LoadCurrentUserUseCase'
import type {AnalyticsClient} from '@/core/analytics/AnalyticsClient'
import {attempt} from '@/core/async/attempt'
import {installationId} from '@/core/config/installationId'
import {inject, injectable} from '@/core/container/injectable'
import {afterFirstScreen} from '@/core/first-screen/firstScreen'
import {buildConfig} from '@/platform/build-config'
import {AppInitializer} from './AppInitializer'

/** Each app has its own, and events wait for their sender's name. */
async function loadClient(): Promise<AnalyticsClient> {
  if (buildConfig.BUILD_PROFILE === 'kvt') return (await import('@kvt/analytics/segmentClient')).segmentClient
  return (await import('@zv/analytics/client/segmentClient')).segmentClient
}

@injectable()
export class AnalyticsInitializer extends AppInitializer {
  constructor(@inject(LoadCurrentUserUseCase) private readonly loadCurrentUser: LoadCurrentUserUseCase) {
    super()
  }

  async execute() {
    // Not awaited, so the start goes on while this waits for the first screen.
    void afterFirstScreen().then(() => attempt(() => this.nameSender()))
  }

  private async nameSender() {
    const client = await loadClient()
    // Set before the user is known, so that the installation is named even if loading the user
    // fails.
    client.userInfo.set(info => ({...info, anonymousId: installationId()}))
    this.loadCurrentUser.invoke().subscribe(result => {
      if (result.status !== 'success') return
      const user = result.data
      // A successful answer without a user means a guest, not a failure.
      const memberType = user ? (user.isAgentActive ? 'Agent' : 'Consumer') : 'Guest'
      client.identify(user?.umstId, {memberType, platform: 'android', umstId: user?.umstId})
    })
  }
}
