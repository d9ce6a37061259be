import {init} from '@/core/config/featureFlags'
import {injectable} from '@/core/container/injectable'
import {AppInitializer} from './AppInitializer'

@injectable()
export class FeatureFlagInitializer extends AppInitializer {
  async execute() {
    // Without an answer the app goes on with what the device received last.
    await init().catch(() => {})
  }
}
