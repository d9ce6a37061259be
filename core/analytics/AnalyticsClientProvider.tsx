import {createContext, useContext} from 'react'
import type {AnalyticsClient} from './AnalyticsClient'

const ClientContext = createContext<Pick<AnalyticsClient, 'track' | 'screen'> | null>(null)

/** Hands the app's client to the shared features. */
export const AnalyticsClientProvider = ClientContext

export function useAnalyticsClient() {
  const client = useContext(ClientContext)
  if (!client) throw new Error('useAnalyticsClient must be used within an AnalyticsClientProvider.')
  return client
}
