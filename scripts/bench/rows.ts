import {ListingEntity} from '@/core/storage/app/tables/ListingEntity'
import {RecordDatabase} from '@/core/storage/records/RecordDatabase'

const batch = Array.from({length: 1000}, (_, i) => ({
  id: String(i),
  builder: (row: object) => void Object.assign(row, {title: `Home ${i}`}),
}))
const times: number[] = []
for (let run = 0; run < 9; run++) {
  const listings = new RecordDatabase('app', [ListingEntity]).table(ListingEntity)
  const began = performance.now()
  await listings.upsert(batch)
  times.push(performance.now() - began)
}
console.log(times.toSorted((a, b) => a - b)[4])
