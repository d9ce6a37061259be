import dayjs, {type Dayjs, type ManipulateType, type OpUnitType} from 'dayjs'
import 'dayjs/locale/th'
import utc from 'dayjs/plugin/utc'
import type {Country, Locale} from '@/core/config/markets'
import {appLanguage} from '@/platform/app-language'
import {buildConfig} from '@/platform/build-config'

dayjs.extend(utc)

export type DateValue = Dayjs | Date | number | string | null | undefined
export type TimeUnit = 'second' | 'minute' | 'hour' | 'day' | 'week' | 'month'

/** None of the markets moves its clocks, so minutes from UTC are enough: they need no look-up for each date of a long list. */
const clocks: Record<Country, {timezone: string; offset: number}> = {
  sg: {timezone: 'Asia/Singapore', offset: 480},
  my: {timezone: 'Asia/Kuala_Lumpur', offset: 480},
  th: {timezone: 'Asia/Bangkok', offset: 420},
}

const secondMillis = 1000
const minuteMillis = 60 * secondMillis
const hourMillis = 60 * minuteMillis
const dayMillis = 24 * hourMillis
const weekMillis = 7 * dayMillis
const monthMillis = 30 * dayMillis

const units: readonly [TimeUnit, length: number, below: number][] = [
  ['second', secondMillis, minuteMillis],
  ['minute', minuteMillis, hourMillis],
  ['hour', hourMillis, dayMillis],
  ['day', dayMillis, weekMillis],
  ['week', weekMillis, monthMillis],
  ['month', monthMillis, Infinity],
]

const zoneInText = /:.*(Z|GMT|UTC|[+-]\d\d:?\d\d)$/i

/** The instant that a value names, shown by the market's clock. */
function read(value: DateValue): Dayjs | undefined {
  if (dayjs.isDayjs(value)) return value
  if (value === null || value === undefined || value === '') return undefined
  const date = dayjs(value)
  if (!date.isValid()) return undefined
  // A text without a zone is meant for the market's clock, wherever the device is.
  const isMarketTime = typeof value === 'string' && !zoneInText.test(value)
  return date.utcOffset(clocks[buildConfig.COUNTRY].offset, isMarketTime)
}

/** Counts in the market's calendar. The device's own clock may change to summer time on the way. */
function change(value: DateValue, step: (date: Dayjs) => Dayjs): Dayjs {
  const {offset} = clocks[buildConfig.COUNTRY]
  const shift = offset * minuteMillis
  const date = read(value) ?? dayjs()
  return dayjs(step(dayjs.utc(date.valueOf() + shift)).valueOf() - shift).utcOffset(offset)
}

/** Dates of the market that the app serves, whatever the device's own time zone. */
export const DateService = {
  secondMillis,
  minuteMillis,
  hourMillis,
  dayMillis,
  weekMillis,
  /** Always 30 days. */
  monthMillis,
  get currentLocale(): Locale {
    return appLanguage.current
  },

  updateLocale(language: string) {
    appLanguage.current = language === 'th' ? 'th' : 'en'
  },

  getCurrentTimezone: () => clocks[buildConfig.COUNTRY].timezone,

  /** The current time where there is no readable date. */
  dateProvider: (value?: DateValue): Dayjs => read(value) ?? dayjs(),
  now: (): Dayjs => dayjs(),
  /** By the market's clock, which may be in another year than the phone's. */
  thisYear: (): number => read(Date.now())!.year(),

  startOf: (value: DateValue, unit: OpUnitType): Dayjs => change(value, date => date.startOf(unit)),
  sub: (value: DateValue, amount: number, unit: ManipulateType): Dayjs => change(value, date => date.subtract(amount, unit)),
  secondsToMilliseconds: (seconds: number) => seconds * secondMillis,

  isDateBeforeNow(value: DateValue): boolean {
    const date = read(value)
    return date !== undefined && date.valueOf() < Date.now()
  },
  isDateAfterNow(value: DateValue): boolean {
    const date = read(value)
    return date !== undefined && date.valueOf() > Date.now()
  },
  isValidDate: (value: DateValue): boolean => Boolean(value) && dayjs(value).isValid(),

  format(value: DateValue, formatPattern: string, localized = false): string {
    const date = this.dateProvider(value)
    return (localized ? date.locale(this.currentLocale) : date).format(formatPattern)
  },

  /** The distance from now, into the past or the future. */
  getRelativeTimeDiff(value: DateValue): {value: number; unit: TimeUnit} {
    const distance = Math.abs(Date.now() - this.dateProvider(value).valueOf())
    const [unit, length] = units.find(([, , below]) => distance < below)!
    return {value: Math.round(distance / length), unit}
  },

  /** By the market's clock, as "YYYY-MM-DD". */
  today: (): string => read(Date.now())!.format('YYYY-MM-DD'),
}
