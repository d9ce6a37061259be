/*
 * Reports to the given client that the app was installed or updated, opened, and left, comparing
 * the running version with the one stored last time.
 */
import {AppState} from 'react-native'
import {appInfo} from '@/platform/app-info'
import {asyncStorage} from '@/platform/async-storage'
import type {AnalyticsClient} from './AnalyticsClient'

const VERSION = 'analytics-version'

export function trackLifecycle(client: AnalyticsClient) {
  const {version, buildNumber: build} = appInfo
  // Nothing stored means an installation, a different version an update, and the same version
  // neither.
  const previous = asyncStorage.getItemNow(VERSION)
  if (previous !== version) {
    client.track(previous ? 'Application Updated' : 'Application Installed', {version, build})
    void asyncStorage.setItem(VERSION, version)
  }
  client.track('Application Opened', {version, build, from_background: false})
  AppState.addEventListener('change', state => {
    // Other states, such as inactive, report nothing.
    if (state === 'background') client.track('Application Backgrounded')
    if (state === 'active') client.track('Application Opened', {version, build, from_background: true})
  })
}
