/*
 * Tags crash reports with the id of the running update, or 'none', and with whether it is the
 * embedded one.
 */
import {injectable} from '@/core/container/injectable'
import {crashReporter} from '@/platform/crash-reporter'
import {updates} from '@/platform/updates'
import {AppInitializer} from './AppInitializer'

@injectable()
export class SentryInitializer extends AppInitializer {
  async execute() {
    crashReporter.setTag('update-id', updates.updateId ?? 'none')
    crashReporter.setTag('embedded', updates.isEmbedded)
  }
}
