import {DateService} from '@/core/dates/DateService'
import type {Translation} from '@zv/base/providers/TranslationProvider'

/** Says how long ago a time in seconds was, such as "3 days ago". */
export function postedAgo(seconds: number, t: Translation['t']) {
  const {value: count, unit} = DateService.getRelativeTimeDiff(seconds * 1000)
  return t(`time_unit_${unit}s`, {count})
}
