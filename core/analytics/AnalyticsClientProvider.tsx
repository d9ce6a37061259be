import {createContext, useContext} from 'react'
import type {AnalyticsClient} from './AnalyticsClient'
import type {FinanceEvents} from './FinanceEvents'
import type {OwnEvents} from './OwnEvents'

export type EventSender = Pick<AnalyticsClient, 'track' | 'screen'> & Partial<FinanceEvents & OwnEvents>

/** Lets the shared features report to the client of the app that shows them. Where there is no app, nobody listens. */
export const AnalyticsClientProvider = createContext<EventSender>({track() {}, screen() {}})

export const useAnalyticsClient = () => useContext(AnalyticsClientProvider)
