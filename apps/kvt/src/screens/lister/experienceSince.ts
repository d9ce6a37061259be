import {t} from './texts'

/** How long somebody has worked, in whole months of the calendar. Nothing where the date says nothing. */
export function experienceSince(startWorkDate?: string | null, today = new Date()): string | undefined {
  const start = new Date(startWorkDate ?? '')
  const months = (today.getFullYear() - start.getFullYear()) * 12 + today.getMonth() - start.getMonth()
  if (!(months >= 0)) return undefined
  const [year, month] = [Math.floor(months / 12), months % 12]
  const told = [year && t('experience_year', {count: year}), month && t('experience_month', {count: month})]
  return told.filter(Boolean).join(' ') || t('less_than_one_month')
}
