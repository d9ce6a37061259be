import {createContext, useContext, type ReactNode} from 'react'
import * as filterIds from './filterIds'
import * as account from './tables/account'
import * as agents from './tables/agents'
import * as finance from './tables/finance'
import * as home from './tables/home'
import * as listing from './tables/listing'
import * as search from './tables/search'

const automationRecord = {...account, ...agents, ...finance, ...home, ...listing, ...search, ...filterIds}

export type AutomationRecord = typeof automationRecord

export const AutomationTestIdContext = createContext<AutomationRecord | null>(null)

export function AutomationTestIdProvider({children}: {children?: ReactNode}) {
  return <AutomationTestIdContext value={automationRecord}>{children}</AutomationTestIdContext>
}

export function useAutomationTest(): AutomationRecord {
  const record = useContext(AutomationTestIdContext)
  if (!record) throw new Error('useAutomationTest must be used within a Provider.')
  return record
}
