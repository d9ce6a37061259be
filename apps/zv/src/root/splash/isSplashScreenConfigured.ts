import {DateService} from '@/core/dates/DateService'

/** Whether a campaign's picture greets the user. Its start only has to be set. */
export function isSplashScreenConfigured({startDate, endDate}: {startDate: string; endDate: string}): boolean {
  return Boolean(startDate && endDate) && DateService.isDateAfterNow(endDate)
}
