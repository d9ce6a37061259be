import {analyticsSink} from '@/platform/analytics-sink'

/** Tells the analytics service who uses the app; nobody for a guest. */
export const setUserProperty = (account?: {id: string; email?: string | null}) =>
  analyticsSink.setUserProperty({
    client_language: 'en',
    user_login_id: account?.id ?? '',
    user_login_type: account?.email ? 'Email' : '',
    user_login_status: account ? 'logged-in' : 'logged-out',
  })
