import type {Query} from '@/core/network/HttpClient'

export interface TransactionFilter {
  transactionType?: string
  minSize?: string | number | null
  maxSize?: string | number | null
  bedroom?: ReadonlyArray<string | number>
  hdbFlatType?: readonly string[]
}

/** Writes a list as one parameter per element, "bedrooms[0]" for the first, and leaves out what has no value. */
export function expandObjectForQueryParams(record: Record<string, unknown>): Query {
  return Object.fromEntries(
    Object.entries(record).flatMap(([name, value]) =>
      Array.isArray(value) ? value.map((element, index) => [`${name}[${index}]`, element]) : value == null ? [] : [[name, value]],
    ),
  )
}

export function transactionTypeOf(filter?: TransactionFilter) {
  return filter?.transactionType === 'sale' ? 'sales' : 'rental'
}
