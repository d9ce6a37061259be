import {appInfo} from '@/platform/app-info'
import {buildConfig} from '@/platform/build-config'
import type {AnalyticsEvent, AnalyticsPlugin} from './AnalyticsClient'

/** Every event says which product, in which version, it comes from. */
export class EventPropertiesPlugin implements AnalyticsPlugin {
  private readonly app = {product: buildConfig.BUILD_PROFILE, version: appInfo.version}

  execute(event: AnalyticsEvent): AnalyticsEvent {
    return {...event, context: {...event.context, app: this.app}}
  }
}
