import type {Market} from '@/core/market-data/types'
import type {PastTransaction} from './PastTransaction'
import {LEFT_TO_SITE} from './transactionSite'

interface Answer {
  transactions?: PastTransaction[] | null
  lastUsedLocationLevel?: string
}

/** What the app may show of an answer. Throws for what is no answer: that nothing was found must be said by the service. */
export function transactionsOf({transactions, lastUsedLocationLevel}: Answer, market: Market, isRent: boolean) {
  if (!Array.isArray(transactions)) throw new TypeError('An answer without transactions')
  const isPartOnSite = market === 'my' && !isRent && transactions.length > 0
  return {lastUsedLocationLevel, isPartOnSite, transactions: isPartOnSite ? transactions.slice(LEFT_TO_SITE) : transactions}
}
