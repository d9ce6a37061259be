import {readRemoteValue} from '@/core/config/readRemoteValue'
import {remoteValues} from '@/core/config/remoteConfig'

const HOUR = 60 * 60 * 1000

/** When the listings service shows by its answer what is so. */
export interface Probing {
  /** From the announcement on. */
  beforeWindow?: boolean
}

/** Whether the back-end is under maintenance. The window that remote configuration announces is believed. */
export async function checkMaintenanceSchedule(
  listingsServiceAnswers: () => Promise<boolean>,
  {beforeWindow = true}: Probing = {},
): Promise<boolean> {
  const startDateTime = await readRemoteValue(remoteValues.maintenanceStart)
  const endDateTime = await readRemoteValue(remoteValues.maintenanceEnd)
  const buffer = (await readRemoteValue(remoteValues.maintenanceBuffer)) * HOUR
  if (!startDateTime || !endDateTime) return false

  // Comes only now: the first screen needs no dates.
  const {DateService} = await import('@/core/dates/DateService')
  const momentOf = (text: string) => (DateService.isValidDate(text) ? DateService.dateProvider(text).valueOf() : NaN)
  const [start, end, now] = [momentOf(startDateTime), momentOf(endDateTime), Date.now()]
  if (now >= start && now <= end) return true
  if (!(now - end <= buffer) || (now < start && !beforeWindow)) return false
  return !(await listingsServiceAnswers().catch(() => false))
}
