import {json, text} from '../../records/columns'
import {recordOf, tableScheme} from '../../records/StoredRecord'

const pastTransactionsTableScheme = tableScheme('pastTransactions', {
  requestParamsHash: text(),
  lastUsedLocationLevel: text(),
  /** The transactions as the back-end gives them. */
  transactions: json<Record<string, unknown>[]>(),
})

/** The answer to one request for past transactions; the request's key is its id. */
export class PastTransactionsEntity extends recordOf(pastTransactionsTableScheme) {}
