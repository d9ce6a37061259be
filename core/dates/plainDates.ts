type DateValue = number | string | Date | null | undefined

/** Day, month name and year of an instant, in the device's time zone. */
export function formatDateWithMonthName(epochSeconds: number, locale: string): string {
  const date = new Date(epochSeconds * 1000)
  return `${date.getDate()} ${date.toLocaleDateString(locale, {month: 'long'})} ${date.getFullYear()}`
}

/** Short name of a month, counted from 1. */
export function formatTopMonth(month: number, locale: string): string {
  return new Date(2000, month - 1).toLocaleDateString(locale, {month: 'short'})
}

export function isDateBeforeNow(value: DateValue): boolean {
  return Boolean(value) && Date.now() > new Date(value!).getTime()
}

export function isDateAfterNow(value: DateValue): boolean {
  return Date.now() < new Date(value ?? NaN).getTime()
}
