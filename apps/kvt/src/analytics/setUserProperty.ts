import {analyticsSink} from '@/platform/analytics-sink'
import {shopClient} from './segmentClient'

/** Tells the analytics service who uses the app; nobody for a guest. */
export function setUserProperty(account?: {id: string; email?: string | null}) {
  const properties = {
    client_language: 'en',
    user_login_id: account?.id ?? '',
    user_login_type: account?.email ? 'Email' : '',
    user_login_status: account ? 'logged-in' : 'logged-out',
  }
  analyticsSink.setUserProperty(properties)
  shopClient?.identify(undefined, properties)
}
