import type {Told} from './Listing'

/** What a developer adds for those who buy now. */
export type GreatDeal = Told<{
  dealTag: string
  title: string
  remarks: string
  dealStartDate: string
  dealEndDate: string
  dealTypes: {valueCode: string; description: string; displayOrder: number}[]
}>

interface Offered {
  greatDeal?: GreatDeal | null
}

/** Whether a deal is on today: offers that have ended help nobody. */
export function showsGreatDealInformation({greatDeal}: Offered, now = Date.now()): boolean {
  const {dealStartDate, dealEndDate, dealTypes} = greatDeal ?? {}
  if (!dealEndDate || !dealTypes?.length) return false
  const starts = dealStartDate ? Date.parse(dealStartDate) : -Infinity
  return starts <= now && Date.parse(dealEndDate) >= now
}
