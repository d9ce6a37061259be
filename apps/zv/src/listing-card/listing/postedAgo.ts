import {DateService} from '@/core/dates/DateService'
import type {Translation} from '@zv/base/providers/TranslationProvider'

/** Such as "3 days ago", from a time in seconds. */
export function postedAgo(seconds: number, t: Translation['t']) {
  const {value: count, unit} = DateService.getRelativeTimeDiff(seconds * 1000)
  return t(`time_unit_${unit}s`, {count})
}
