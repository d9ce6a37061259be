import {type DateValue, DateService} from '@/core/dates/DateService'
import type {Translation} from '@zv/base/providers/TranslationProvider'

/** Says how long ago a time was, such as "3 days ago". */
export function timeAgo(time: DateValue, t: Translation['t']) {
  const {value: count, unit} = DateService.getRelativeTimeDiff(time)
  return t(`time_unit_${unit}s`, {count})
}

/** The same for a time in seconds. */
export const postedAgo = (seconds: number, t: Translation['t']) => timeAgo(seconds * 1000, t)
