import {createContext, useContext} from 'react'
import type {TrackRecords} from './TrackRecords'

/** One function for each thing that can be reported. They return at once, and nothing they do reaches the caller. */
export type TrackFunctions = {[Name in keyof TrackRecords]: (record: TrackRecords[Name]) => void}

export interface Analytics extends TrackFunctions {
  /** Counts a screen by its name alone. */
  trackScreen(name: string): void
  /** Sends what is waiting. */
  trackSyncPreference(): void
}

export const AnalyticsContext = createContext<Analytics | null>(null)

export function useAnalytics() {
  const analytics = useContext(AnalyticsContext)
  if (!analytics) throw new Error('useAnalytics must be used within a Provider.')
  return analytics
}
