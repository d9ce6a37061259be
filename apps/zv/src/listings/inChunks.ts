import {record} from '@/core/older/network/attempt'
import {unknownError} from '@/core/older/network/errorRecords'
import type {ListingId} from '@zv/criteria/CriteriaFields'
import {PAGE_SIZE} from '@zv/criteria/searchParams'

interface Answer<T> {
  data: T
  status: number
}

export interface ListingsAnswer<T> {
  listings?: T[]
  total?: number
  totalPages?: number
  page?: number
}

/** Asks for all pages of ids at once and joins the answers in their order. One that holds no list fails them all: it says nothing of its ids. */
export async function inChunks<T>(ids: ListingId[], request: (ids: ListingId[]) => Promise<Answer<ListingsAnswer<T>>>) {
  const chunks = Array.from({length: Math.ceil(ids.length / PAGE_SIZE)}, (_, page) => ids.slice(page * PAGE_SIZE, (page + 1) * PAGE_SIZE))
  const answers = await Promise.all(chunks.map(request))
  const listings = answers.flatMap(({data}) => {
    const list = record(data).listings
    if (!Array.isArray(list)) throw unknownError
    return list
  })
  return {status: answers[0]?.status ?? 200, data: {...answers[0]?.data, listings}}
}
