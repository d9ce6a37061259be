import type {PastTransaction} from '@/core/insights/transactions/PastTransaction'
import {boolean, json, text} from '../../records/columns'
import {recordOf, tableScheme} from '../../records/StoredRecord'

const pastTransactionsTableScheme = tableScheme('pastTransactions', {
  requestParamsHash: text(),
  lastUsedLocationLevel: text(),
  transactions: json<PastTransaction[]>(),
  /** The newest ones were left out: they are shown by the site where they are registered. */
  isPartOnSite: boolean(),
})

/** The answer to one request for past transactions; the request's key is its id. */
export class PastTransactionsEntity extends recordOf(pastTransactionsTableScheme) {}
