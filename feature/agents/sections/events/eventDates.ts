import type {Country} from '@/core/config/markets'
import {appLanguage} from '@/platform/app-language'
import {buildConfig} from '@/platform/build-config'
import {monthName} from '../../ui/months'

/** Agents tell the time of their market. */
const clocks: Record<Country, string> = {sg: 'SGT', my: 'MYT', th: 'ICT'}

/** "05-01-2025", day first, is "Jan 5, 2025"; empty for what begins with no date. */
export function formatDate(text = ''): string {
  const [, day, month, year] = /^(\d{2})-(\d{2})-(\d{4})/.exec(text) ?? []
  if (!year) return ''
  const date = new Date(Number(year), Number(month) - 1, Number(day))
  const name = monthName(date.getMonth())
  return appLanguage.current === 'th' ? `${date.getDate()} ${name} ${year}` : `${name} ${date.getDate()}, ${date.getFullYear()}`
}

/** "18:00:00" is "6:00 PM"; empty without a whole time. */
export function formatTime(text = ''): string {
  const [, hours, minutes] = /\b(\d{2}):(\d{2}):\d{2}\b/.exec(text) ?? []
  if (!hours) return ''
  if (appLanguage.current === 'th') return `${hours}:${minutes} น.`
  const hour = Number(hours) % 24
  return `${hour % 12 || 12}:${minutes} ${hour < 12 ? 'AM' : 'PM'}`
}

interface EventTimes {
  startDate?: string
  startTime?: string
  endDate?: string
  endTime?: string
}

const moment = (date?: string, time?: string) => [formatDate(date), formatTime(time)].filter(Boolean).join(', ')

/** When it begins and, `withEnd`, when it ends. */
export function formatEventDateAndTime({startDate, startTime, endDate, endTime}: EventTimes, withEnd = true): string {
  const end = withEnd && endDate ? moment(endDate, endTime) : ''
  const times = [moment(startDate, startTime), end].filter(Boolean).join(' - ')
  return times && `${times} (${clocks[buildConfig.COUNTRY]})`
}
