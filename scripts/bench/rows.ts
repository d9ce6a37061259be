import {ListingEntity} from '@/core/storage/in-memory/tables/ListingEntity'
import {RecordDatabase} from '@/core/storage/records/RecordDatabase'

const batch = Array.from({length: 1000}, (_, i) => ({
  id: String(i),
  builder: (row: object) => void Object.assign(row, {listingTitle: `Home ${i}`}),
}))
const RUNS = 99
const times: number[] = []
// The first ones tell of the compiler and of a heap that grows.
for (let run = 0; run < RUNS; run++) {
  const listings = new RecordDatabase('app', [ListingEntity]).table(ListingEntity)
  const began = performance.now()
  await listings.upsert(batch)
  times.push(performance.now() - began)
}
console.log(times.toSorted((a, b) => a - b)[(RUNS - 1) / 2])
